import { icon } from "../kitButtons";
import { glass } from "../kitCells";
import { hole, put, skin } from "../kitLayout";
import { label } from "../kitText";

/** The dial of the waves turns round the middle of its group. */
export const BATTLE_JBC_UI = skin(
    300,
    84,
    put({ ...glass(), w: 212, h: 70 }, { left: 26, top: 6 }),
    put(hole("groupSeq", 0, 0), { left: 28, top: 30 }),
    put(label("txtTitle", "bright", { w: 112, h: 22, align: "left" }), { left: 60, top: 9 }),
    put(label("txtWave", "light", { w: 56, h: 22 }), { left: 172, top: 9 }),
    put(icon("noto:money-with-wings", 26), { left: 58, top: 38 }),
    put(label("txtLost", "light", { w: 130, h: 24, size: 16, align: "left" }), { left: 92, top: 40 }),
    put({ is: "button", name: "btnOption", key: "BTN_PAUSE_png", w: 48, h: 50 }, { right: 8, top: 5 }),
);
