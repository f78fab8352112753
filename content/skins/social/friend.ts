/*
 * Builds the windows for deleting a friend and for handling friend requests, and the row of a
 * single request. They only lay out parts and name them; checks of what was typed belong to the
 * code that opens them.
 */
import { popup } from "../kit";
import { gold, jade, red, wood } from "../kitButtons";
import { card, listGround } from "../kitCells";
import { put, row, skin } from "../kitLayout";
import { input, label, words } from "../kitText";

/**
 * The question is an empty label, so code has to fill txtTitle before the player can tell whom
 * this is about.
 */
export const CHAT_DEL_UI = popup("删好友", "S", [
    label("txtTitle", "text", { w: 360, h: 50, size: 16, line: 24 }),
    input("txtInput", "yes", 10, 240),
    red("btnOK", "删掉"),
]);

/** Requests of others: code puts the list of 540 x 230 at (210, 176). */
export const CHAT_APPLY_UI = popup(
    "好友申请",
    "M",
    [
        put(
            { ...row(input("txtInput", "输入对方编号", 10, 300), gold("btnAdd", "加好友", "M", 130)), w: 560, h: 42 },
            { left: 200, top: 116 },
        ),
        listGround(210, 176, 540, 230),
        put({ ...words("谁都没来敲门。", "note", { size: 16, w: 540 }), name: "txtNone" }, { left: 210, top: 280 }),
        put(words("别人的编号，在他的设置里能看到。", "note", { w: 540 }), { left: 210, top: 436 }),
    ],
    { close: "beside", frame: "WOOD" },
);

/**
 * As wide as the list of requests. At 54 high, no more than four whole rows fit into its 230.
 */
export const CHAT_APPLY_ITEM = skin(
    540,
    54,
    card(
        row(
            label("txtName", "name", { align: "left" }),
            label("txtTime", "note", { w: 90 }),
            wood("btnRefuse", "不加", "S"),
            jade("btnAgree", "同意", "S"),
        ),
    ),
);
