/*
 * Lays out a game of three locks: a popup with the instruction, and the skin for one lock, which
 * code adds three times.
 */
import { popup } from "../../kit";
import { image } from "../../kitButtons";
import { put, skin } from "../../kitLayout";
import { words } from "../../kitText";

/** Code lays the three locks at (314, 219), 47 apart. */
export const SECRET_BOX_UI = popup(
    "三道锁",
    [470, 280],
    [put(words("指针走到金格里，点一下。", "text", { size: 16 }), { centerX: 0, top: 178 })],
    { close: "beside" },
);

/**
 * Back to front: ground, red bar, gold bar, pointer. The gold bar begins at 0 with a width of 80
 * out of 332. imgLock stands at -42, outside the skin, so a row needs that much room to its left.
 */
export const SECRET_BOX_ITEM = skin(
    332,
    30,
    put({ is: "image", key: "BAR_png", w: 338, h: 30 }, { left: -3, top: 0 }),
    put({ is: "image", name: "imgRed", key: "BATTLE_BAR_RED_png", w: 332, h: 24 }, { left: 0, top: 3 }),
    put({ is: "image", name: "imgBar", key: "BATTLE_BAR_GOLD_png", w: 80, h: 24 }, { left: 0, top: 3 }),
    put({ is: "image", name: "imgArrow", key: "PLAQUE_png", w: 12, h: 38 }, { left: 0, top: -4 }),
    put(image("IMG_ICON_LOCK_png", 34, 34, "imgLock"), { left: -42, top: -2 }),
);
