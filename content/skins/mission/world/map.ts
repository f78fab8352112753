import type { SkinNode } from "../../../../src/engine/Theme";
import { board, screen, titleLabel } from "../../kit";
import { dotted, icon, image, round } from "../../kitButtons";
import { bar } from "../../kitCells";
import { hidden, hole, named, type Part, put, row, skin, stack } from "../../kitLayout";
import { label } from "../../kitText";

/** A feature's button; a lock lies on it until the tower has opened it. */
const locked = (button: Part, lock: string): Part => ({
    ...stack(put(button, { left: 0, top: 0 }), put(image("IMG_ICON_LOCK_png", 28, 28, lock), { left: 18, top: 14 })),
    w: button.w,
    h: button.h,
});

/** The boxes stand on the bar where its fill has to reach. */
const starBar: Part = stack(
    put({ is: "image", key: "PLAQUE_png", w: 526, h: 46 }, { left: -10, top: 24 }),
    put(image("STAR_BIG_png", 44), { left: 0, top: 8 }),
    put(label("txtStar", "count", { w: 60, size: 13 }), { left: -8, top: 47 }),
    put(bar("imgStar", 422, "GOLD", undefined, 20), { left: 45, top: 36 }),
);

/** The map of an area, as wide as the screen; towns, boxes and the tower are put in by code. */
export const WORLD_UI: SkinNode = screen(
    { is: "image", name: "imgBG", touch: "self" },
    put(hole("groupTown"), { left: 0, top: 0 }),
    put(board(titleLabel("txtName", 150)), { left: 42, top: 8 }),
    put(image("BTN_CLOSE_png", 46, 48, "btnClose"), { left: 12, top: 10 }),
    put({ ...named("groupStar", starBar), w: 510, h: 70 }, { left: 16, bottom: 8 }),
    put(
        {
            ...row(
                round("btnCamp", "noto:crossed-swords", "武将"),
                round("btnDepot", "noto:backpack", "仓库", "gold"),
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

const threeStars = (left: number, top: number, size: number): Part =>
    put(
        {
            ...named("groupStar", {
                ...row(...[0, 1, 2].map((): Part => ({ is: "image", key: "LABEL_STAR_BG_png", w: size, h: size }))),
                gap: -2,
            }),
            w: 3 * size - 4,
            h: size,
        },
        { left, top },
    );

const danger = (left: number, top: number): Part => hidden(put(icon("noto:skull-and-crossbones", 26, "imgDanger"), { left, top }));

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
    put(
        {
            ...named(
                "groupName",
                stack(
                    { is: "image", key: "PLAQUE_png" },
                    put(label("txtName", "bright", { w: 84, size: 15 }), { centerX: 0, centerY: -1 }),
                ),
            ),
            w: 84,
            h: 26,
        },
        { left: 5, top: 92 },
    ),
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
    { is: "image", key: "UI_MISSION_BG_jpg" },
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
