import type { SkinNode } from "../../../../src/engine/Theme";
import { board, screen } from "../../kit";
import { dotted, icon, image, round } from "../../kitButtons";
import { hidden, hole, named, type Part, put, row, skin, stack } from "../../kitLayout";
import { label } from "../../kitText";
import { danger, mapName, nameBoard, starBar, threeStars } from "../../stageMap";

/** A feature's button; a lock lies on it until the tower has opened it. */
const locked = (button: Part, lock: string): Part => ({
    ...stack(put(button, { left: 0, top: 0 }), put(image("IMG_ICON_LOCK_png", 28, 28, lock), { left: 18, top: 14 })),
    w: button.w,
    h: button.h,
});

/** The map of an area, as wide as the screen; towns, boxes and the tower are put in by code. */
export const WORLD_UI: SkinNode = screen(
    { is: "image", name: "imgBG", touch: "self" },
    hole("groupTown"),
    ...mapName,
    starBar("imgStar"),
    put(
        {
            ...row(
                round("btnCamp", "noto:crossed-swords", "武将"),
                dotted(round("btnDepot", "noto:backpack", "仓库", "gold"), "imgDotDepot"),
                locked(dotted(round("btnPack", "noto:scroll", "锦囊", "silk"), "imgDotPack"), "imgLockPack"),
                locked(round("btnPet", "noto:paw-prints", "宠物", "jade"), "imgLockPet"),
            ),
            gap: 4,
        },
        { right: 92, bottom: 8 },
    ),
    put(
        { ...named("groupWorld", stack(put(round("btnWorld", "noto:world-map", "天下", "red", 68), { left: 2, top: 0 }))), w: 80, h: 80 },
        { right: 8, bottom: 8 },
    ),
);

/** Its foot is at (40, 65). */
export const MISSION_TOWN_ITEM0 = skin(
    80,
    130,
    put({ is: "image", name: "imgTown", w: 84, h: 76 }, { left: 0, top: 0 }),
    threeStars(11, 68, 20),
    danger(58, 6),
);

/** A city with its name; its foot is at (47, 90). */
export const MISSION_TOWN_ITEM1 = skin(
    94,
    180,
    put({ is: "image", name: "imgTown", w: 100, h: 102 }, { left: 0, top: 0 }),
    nameBoard(92),
    threeStars(15, 116, 22),
    danger(72, 8),
    hidden(put(icon("game-icons:bandit:dark", 34, "imgRob"), { left: -6, top: 6 })),
);

/** A box on the star bar; what it asks for stands below it. */
export const WORLD_BOX_ITEM = skin(
    60,
    66,
    put(image("RAYS_png", 92, 92, "imgShine"), { left: -16, top: -18 }),
    put(image("IMG_BOX_CLOSE_png", 52, 52, "imgBox"), { left: 4, top: 2 }),
    put(label("txtNeed", "count", { w: 60, size: 14 }), { left: 0, top: 46 }),
);

/** Its foot is at (28, 80). */
export const AREA_TOWER_ITEM = skin(
    56,
    92,
    put({ is: "image", name: "imgTower", key: "AREA_TOWER_png", w: 64, h: 100 }, { left: -4, top: -8 }),
    put(image("AREA_SEAL_png", 74, 74, "imgSeal0"), { left: -9, top: 18 }),
    put({ ...image("AREA_SEAL_png", 46, 46, "imgSeal1"), alpha: 0.8 }, { left: 5, top: 32 }),
);

/** The map itself is also the panel's mask, where the screen is wider. */
export const WORLD_MAP_UI: SkinNode = screen(
    { is: "image", key: "UI_MISSION_BG_jpg", touch: "self" },
    put({ is: "button", name: "btnClose", key: "BTN_CLOSE_png", w: 46, h: 48 }, { right: 20, top: 18 }),
    put(board("天下"), { left: 24, top: 14 }),
);

export const WORLD_MAP_ITEM = skin(
    60,
    50,
    put({ is: "image", key: "PLAQUE_png", w: 76, h: 28 }, { left: -8, top: 0 }),
    put(label("txtName", "bright", { w: 76, size: 16 }), { left: -8, top: 2 }),
    put(
        {
            ...named("groupStar", {
                ...row(image("LABEL_STAR_png", 20), label("txtStar", "count", { w: 46, size: 13, align: "left" })),
                gap: 2,
            }),
            w: 70,
            h: 20,
        },
        { left: -5, top: 28 },
    ),
);
