/*
 * Shows orders that have not been delivered: a popup with column heads and list ground, and the
 * skin for one row. groupNone covers exactly the list's rectangle, so it is meant for the empty
 * list and has to be hidden when there are rows.
 */
import { popup } from "../kit";
import { gold } from "../kitButtons";
import { card, listGround } from "../kitCells";
import { named, put, row, skin, space, stack } from "../kitLayout";
import { label, words } from "../kitText";

/**
 * Shared by the heads and the rows, so that a changed width moves both. The sum is 658, within the
 * 700 of the list. send serves the heads alone, as an empty space above the button.
 */
const COLUMNS = { id: 212, name: 190, time: 160, send: 96 };

/** The list stands at (130, 173), 700 x 280, made by code. */
export const INDENT_PROCESS_UI = popup(
    "未到账的订单",
    [770, 412],
    [
        listGround(130, 173, 700, 280),
        put(
            named("groupTitle", {
                ...row(
                    words("订单号", "note", { w: COLUMNS.id }),
                    words("商品", "note", { w: COLUMNS.name }),
                    words("下单时间", "note", { w: COLUMNS.time }),
                    space(COLUMNS.send),
                ),
                w: 700,
                h: 34,
            }),
            { left: 130, top: 132 },
        ),
        put(named("groupNone", { ...stack(put(words("钱货两清，一笔不欠。", "text"), { centerX: 0, centerY: 0 })), w: 700, h: 280 }), {
            left: 130,
            top: 173,
        }),
    ],
    { close: "beside" },
);

/**
 * txtName has room for two lines of 24 within its 60, so a long name may wrap.
 */
export const INDENT_PROCESS_ITEM = skin(
    700,
    72,
    card(
        row(
            label("txtID", "note", { w: COLUMNS.id, size: 13 }),
            label("txtName", "name", { w: COLUMNS.name, h: 60, size: 16, line: 24 }),
            label("txtTime", "note", { w: COLUMNS.time }),
            gold("btnSend", "到账", "S"),
        ),
    ),
);
