import { popup } from "../kit";
import { gold, icon, image, jade, knob, wood } from "../kitButtons";
import { bar, card, cell, listGround } from "../kitCells";
import { hole, put, row, skin } from "../kitLayout";
import { label, words } from "../kitText";

/** Tasks hang at (78, 108), 810 x 350. */
export const WANTED_UI = popup(
    "悬赏榜",
    [880, 496],
    [
        listGround(78, 108, 810, 350),
        put(words("接下再去办，办好来领赏。每天换新榜。", "note", { size: 14 }), { left: 78, top: 480 }),
        put(row(words("换一批", "note", { size: 14 }), icon("own:ingot", 26), label("txtNeed", "price", { w: 90, align: "left" })), {
            left: 548,
            top: 476,
        }),
        put({ ...jade("btnRefresh", "换榜", "M", 120), middle: true }, { left: 768, top: 470 }),
        put(knob("btnHelp", "HELP"), { left: 850, top: 62 }),
    ],
);

/** A poster: what it pays, what it wants, how far it is. */
export const WANTED_ITEM = skin(
    810,
    80,
    card(),
    put(cell(64, { num: null, label: null }), { left: 12, top: 7 }),
    put(label("txtNum", "count", { w: 78, align: "right", size: 13 }), { left: -6, top: 48 }),
    put(label("txtDes", "name", { w: 330, align: "left", size: 17 }), { left: 92, top: 12 }),
    put(bar("imgBar", 310, "GOLD", "txtBar", 22), { left: 92, top: 44 }),
    put(label("txtVassal", "name", { w: 220 }), { left: 426, top: 29 }),
    put(hole("groupVasal", 231, 66), { left: 430, top: 6 }),
    put(image("IMG_TIP_PROCESS_png", 98, 60, "imgTip"), { left: 690, top: 9 }),
    put(wood("btnAccept", "接下", "M"), { left: 688, top: 18 }),
    put(gold("btnGet", "领赏", "M"), { left: 688, top: 18 }),
);
