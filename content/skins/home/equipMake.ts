/*
 * Declares a forging window and a row for its recipe list as layout data, with names such as btnOK
 * for code to find parts by. The panel (244 + 676 / 2) and groupNeed (252 + 660 / 2) both have
 * their middle at 582, so they must move along with ANVIL. txtLock and btnOK overlap.
 */
import { popup, tabs } from "../kit";
import { gold, icon, image, slot } from "../kitButtons";
import { inset, listGround } from "../kitCells";
import { hole, put, skin } from "../kitLayout";
import { label } from "../kitText";

/** The middle of the anvil, counted from that of the stage. */
const ANVIL = 102;

/** The recipes at the left, the smithy at the right. */
export const EQUIP_MAKE_UI = popup("打造", "XL", [
    put(tabs("btnTab", ["力", "敏", "智"], 62, "BTN_RADIO_UP_png", 38), { left: 36, top: 38 }),
    listGround(43, 87, 180, 400),
    put({ ...inset(), w: 676, h: 270 }, { left: 244, top: 64 }),
    put({ ...image("GLOW_png", 420, 300), alpha: 0.7 }, { centerX: ANVIL, top: 50 }),
    put(icon("game-icons:anvil:steel", 150), { centerX: ANVIL, top: 196 }),
    put(label("txtName", "name", { w: 300, size: 20 }), { centerX: ANVIL, top: 78 }),
    put(slot("imgIcon", 104), { centerX: ANVIL, top: 112 }),
    put(hole("groupNeed", 660, 100), { left: 252, top: 342 }),
    put(label("txtLock", "name", { w: 420, size: 18, text: "左边挑一件，开炉打造" }), { centerX: ANVIL, top: 462 }),
    put(gold("btnOK", "打造"), { centerX: ANVIL, top: 450 }),
]);

/**
 * As wide as the list ground of EQUIP_MAKE_UI, 180. The name ends at 14 + 130 = 144, just where
 * the lock begins (180 - 10 - 26), so a wider label would run into it.
 */
export const EQUIP_MAKE_ITEM = skin(
    180,
    50,
    { is: "image", name: "imgUp", key: "CARD_png", at: { left: 0, top: 0, right: 0, bottom: 0 } },
    { is: "image", name: "imgDown", key: "CARD_ON_png", at: { left: 0, top: 0, right: 0, bottom: 0 } },
    put(label("txt", "name", { w: 130, align: "left", size: 15 }), { left: 14, top: 14 }),
    put(image("IMG_ICON_LOCK_png", 26, 26, "imgLock"), { right: 10, top: 11 }),
);
