import { popup } from "../kit";
import { gold, icon, wood } from "../kitButtons";
import { put } from "../kitLayout";
import { words } from "../kitText";

/** Code puts two options at y 194. */
export const HELL_PAUSE_UI = popup(
    "暂停",
    [450, 290],
    [
        put(icon("noto:teapot", 40), { left: 330, top: 252 }),
        put(words("判官也要喝口茶，不急。", "text", { size: 16 }), { left: 384, top: 261 }),
        put(wood("btnQuit", "退兵", "L", 140), { left: 324, top: 318 }),
        put(gold("btnBack", "再战", "L", 140), { left: 496, top: 318 }),
    ],
    { close: null },
);
