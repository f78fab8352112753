/*
 * Describes general windows: a dialogue, a quick purchase, a page of rules, a hero's notice and
 * the choice of payment. Where a portrait meets a box, the box is listed later and hides the
 * portrait's lower edge: in the dialogue the portrait ends at 400 and the frame starts at 393, in
 * the notice they meet at 212 and 202. Changing the order or one of the tops opens a gap or puts
 * the portrait in front. Texts of unknown length have an undefined height, so they grow; the
 * notice puts such a text into a scroller of 500 x 156, while the rules leave it to code to fit
 * the page.
 */
import { actions, board, popup, screen, wayOut } from "../kit";
import { amount, gold, icon, image, slot } from "../kitButtons";
import { card, cell, glass, price } from "../kitCells";
import { column, named, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** People speak: the portrait looks over the upper edge of the box with the words. */
export const DIALOG_UI = screen(
    put(
        {
            ...named(
                "groupIcon",
                stack(put(image("GOOD_COLOR_KUANG4_png", 132), { left: 0, top: 0 }), put(slot("imgIcon", 114), { left: 9, top: 9 })),
            ),
            w: 132,
            h: 132,
            touch: "none",
        },
        { left: 80, top: 268 },
    ),
    put(
        {
            ...named(
                "group",
                stack(
                    put(image("FRAME_RED_png", 916, 146), { left: 22, top: -2 }),
                    put(label("txtDialog", "text", { w: 740, h: 96, size: 19, line: 30, align: "left" }), { left: 62, top: 20 }),
                ),
            ),
            w: 960,
            h: 145,
            touch: "none",
        },
        { left: 0, top: 395 },
    ),
    put(
        {
            ...named(
                "btnSkip",
                stack({ is: "image", key: "GLASS_png" }, put(words("跳过 »", "light", { size: 17 }), { centerX: 0, centerY: 0 })),
            ),
            w: 92,
            h: 42,
            middle: true,
        },
        { right: 18, top: 62 },
    ),
);

/** Offers to buy goods that the player lacks. */
export const QUICK_BUY_UI = popup(
    "快速购买",
    "S",
    [
        {
            ...row(cell(84, { num: null, label: null }), {
                ...column(label("txtName", "name", { w: 220, size: 18, align: "left" }), {
                    ...row(words("数量", "note"), amount("btnReduce", "txtChoose", "btnAdd", 96)),
                    pack: "start",
                    w: 220,
                }),
                h: 84,
            }),
            gap: 18,
        },
        row(words("花费", "note"), price("own:ingot", "txtNeed", 100)),
        actions(gold("btnOK", "购买")),
    ],
    { close: "beside" },
);

/** The rules of a screen; the page grows with its text. */
export const HELP_TIP = skin(
    640,
    200,
    { is: "image", name: "imgBG", key: "FRAME_SILK_png", w: 640, h: 200, at: { left: 0, top: 0 } },
    put(board("说明"), { centerX: 0, top: -14 }),
    put(label("txt", "text", { w: 540, h: undefined, size: 16, line: 26, align: "left", valign: "top" }), { left: 50, top: 54 }),
    wayOut({ centerX: 0, bottom: -26 }),
);

/** A hero looks over the board with his news. */
export const TROUBLE_NOTICE_UI = screen(
    put(
        {
            ...named(
                "groupTop",
                stack(
                    put(slot("imgIcon", 120), { left: 240, top: -4 }),
                    put({ ...glass(), w: 250, h: 44 }, { left: 372, top: 56 }),
                    put(label("txtName", "bright", { w: 222, size: 18, align: "left" }), { left: 388, top: 65 }),
                ),
            ),
            w: 960,
            h: 111,
        },
        { left: 0, top: 96 },
    ),
    put(
        {
            ...named(
                "groupBtm",
                stack(
                    put({ is: "image", key: "FRAME_RED_png", w: 576, h: 270, touch: "self" }, { left: 192, top: -5 }),
                    put(
                        {
                            is: "scroller",
                            name: "scroller",
                            scroll: "vertical",
                            w: 500,
                            h: 156,
                            children: [
                                put(label("txtInfor", "text", { w: 500, size: 16, line: 25, align: "left", valign: "top", h: undefined }), {
                                    left: 0,
                                    top: 0,
                                }),
                            ],
                        },
                        { left: 230, top: 24 },
                    ),
                    put({ ...image("BTN_NEXT_png", 26, 28, "imgTip"), rotation: 90 }, { left: 704, top: 184 }),
                    put(gold("btnClose", "知道了"), { centerX: 0, top: 187 }),
                ),
            ),
            w: 960,
            h: 270,
        },
        { left: 0, top: 207 },
    ),
);

/**
 * A large button made of a sign over a word, with its name on the whole card, so that code handles
 * one part instead of two. The order inside matters: the card is spread first, then 10 replaces
 * its gap, and the fixed width and height come last, so that every way has the same size whatever
 * the length of its word. Two of them with the row's gap of 22 take 170 + 22 + 170 = 362; a third
 * would need 554, so check the popup's size before adding one.
 */
const way = (name: string, sign: string, text: string): Part => ({
    ...named(name, { ...card(icon(sign, 64), words(text, "name", { size: 18 })), gap: 10 }),
    w: 170,
    h: 136,
    middle: true,
});

/** How the player wants to pay. */
export const CHOOSE_PAY_UI = popup(
    "支付方式",
    "S",
    [{ ...row(way("btnAlipay", "own:coin", "支付宝"), way("btnWxpay", "own:purse", "微信支付")), gap: 22 }],
    { close: "beside" },
);
