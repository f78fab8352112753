import { image, round } from "../kitButtons";
import { glass } from "../kitCells";
import { put, skin } from "../kitLayout";
import { label } from "../kitText";

/** Fills the stage. */
export const BATTLE_REALM_UI = skin(
    960,
    540,
    put({ ...glass(), w: 196, h: 44 }, { right: 6, top: 8 }),
    put(label("txtTitle", "bright", { w: 180, h: 26, size: 18 }), { right: 14, top: 17 }),
    put(image("ROUND 46 silk noto:star", 46, 50, "btnStar"), { right: 210, top: 5 }),
    put(image("BTN_PAUSE_png", 48, 50, "btnOption"), { right: 264, top: 4 }),
    put(round("btnOrder0", "noto:scroll", "军令", "gold", 46), { centerX: 406, top: 398 }),
);
