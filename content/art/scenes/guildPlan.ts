import type { HousePlace } from "./townPlan";

const house = (name: string, x: number, y: number, w: number, h: number): HousePlace => ({ key: `UNION_${name}_png`, x, y, w, h });

/** The houses of the guild by the button that opens them; they leave the places free where its people stand. */
export const GUILD_HOUSES = {
    btnHall: house("HALL", 392, 166, 168, 178),
    btnShop: house("SHOP", 92, 206, 150, 130),
    btnDonate: house("DONATE", 340, 326, 124, 122),
    btnFarwar: house("FARWAR", 676, 190, 168, 102),
    btnTask: house("TASK", 856, 214, 124, 112),
    btnAtt: house("ATT", 652, 508, 140, 116),
};
