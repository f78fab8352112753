/** A house of the home town: its picture and the point on which it stands, in the coordinates of the town and its streets. */
export interface HousePlace {
    key: string;
    /** The middle of its foot. */
    x: number;
    y: number;
    /** Size of the picture, whose foot lies `FOOT` above its lower edge. */
    w: number;
    h: number;
}

/** The ground of the town, wider than the stage. */
export const TOWN = { key: "TOWN_BG_jpg", w: 1280, h: 540 };

/** Steps and name board below the foot. */
export const FOOT = 26;

const house = (name: string, x: number, y: number, w: number, h: number): HousePlace => ({ key: `TOWN_${name}_png`, x, y, w, h });

/**
 * By the button that opens them. Townsfolk come and go at their doors, where the streets end. The buttons of the activities cover what
 * stands higher than 250 at the right end, so nothing does.
 */
export const HOUSES = {
    btnMansion: house("MANSION", 640, 214, 154, 190),
    btnPet: house("PET", 490, 172, 130, 92),
    btnShop: house("SHOP", 802, 192, 140, 116),
    btnFuben: house("FUBEN", 190, 250, 178, 124),
    btnDoor: house("DOOR", 716, 440, 160, 166),
    btnTavern: house("TAVERN", 426, 302, 192, 150),
    btnMake: house("MAKE", 356, 148, 152, 144),
    btnDepot: house("DEPOT", 1086, 346, 154, 114),
    btnBarrack: house("BARRACK", 198, 400, 182, 150),
    btnMarket: house("MARKET", 860, 430, 180, 114),
    btnUnion: house("UNION", 1190, 440, 154, 166),
    btnWanted: house("WANTED", 606, 444, 116, 104),
};
