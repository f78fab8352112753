import { put, skin } from "../kitLayout";

/** The health over a unit's head; code makes it as wide as the unit. */
export const HEAD_BAR = skin(
    60,
    7,
    put({ is: "rect", colour: "#2a100b" }, { left: 0, top: 0, right: 0, bottom: 0 }),
    put({ is: "image", name: "imgHp", key: "BATTLE_BAR_GREEN_png", w: 58, h: 5 }, { left: 1, top: 1 }),
);
