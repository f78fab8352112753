/*
 * Builds the chat window and the views of its channels. The hall holds the lanterns and an empty
 * group, into which code puts the public, guild or friend view. The three views share the input
 * row, and two of them share the speaker at the side. Most places follow from two sizes, the view
 * and the talk list, so changing either means checking the fixed places in all three views.
 */
import { popup, screen } from "../kit";
import { dotted, gold, icon, image, round } from "../kitButtons";
import { card, inset } from "../kitCells";
import { column, hidden, hole, named, type Part, put, row, skin, stack } from "../kitLayout";
import { input, label, words } from "../kitText";

/**
 * The size of the hole in the hall, and so of the views put into it. With the 64 of the lanterns
 * it takes 798 of the 808 left between the window's pads, so there is hardly room to widen it.
 */
const VIEW = { w: 734, h: 460 };
/**
 * The ground under the public and guild talk. The lists that code lays on it are 16 smaller each
 * way, which leaves a rim of 8. The friend view borrows only the width: 204 + 516 gives its 720.
 */
const LIST = { w: 516, h: 394 };

/** A channel: a lantern to choose it, and a dot for what was not read. */
const lantern = (index: number, word: string, dot?: string): Part => ({
    ...stack(
        put(image("BTN_LANTERN_UP_png", 60, 98, `btnTab${index}`), { left: 0, top: 0 }),
        put(words(word, "bright", { size: 17, line: 22 }), { centerX: 0, centerY: 0 }),
        ...(dot ? [put(hidden(image("DOT_png", 18, 18, dot)), { right: 0, top: 10 })] : []),
    ),
    ...{ w: 60, h: 98 },
});

/**
 * The lanterns are numbered from 0, giving btnTab0 to btnTab2, so their order here is the order of
 * the channels for any code that goes by number. The first has no dot, and code must not look for
 * one.
 */
const hall = popup(
    "聊天",
    [848, 516],
    [
        {
            ...row(
                {
                    ...column(
                        lantern(0, "大<br>厅"),
                        lantern(1, "好<br>友", "imgDotFriend"),
                        lantern(2, "军<br>团", "imgDotUnion"),
                        dotted(round("btnApply", "noto:love-letter", "申请", "silk", 54), "imgDotApply"),
                    ),
                    ...{ w: 64, h: VIEW.h, gap: 8 },
                },
                hole("group", VIEW.w, VIEW.h),
            ),
            h: VIEW.h,
        },
    ],
    { frame: "WOOD", pad: 20 },
);

/** Fills the screen; code puts the view of the chosen channel into the group. */
export const CHAT_HALL_UI = screen(put(hall, { centerX: 0, centerY: 0 }));

/** Where the player speaks. */
const speech = (left: number, top: number): Part =>
    put({ ...row(input("txtInput", "说点什么……", 30, 396), gold("btnSend", "发送", "M", 110)), w: LIST.w, h: 42 }, { left, top });

/** A person beside the chat with a speech bubble. */
const speaker = (hero: number, said: Part): Part =>
    put(
        {
            ...stack(
                { is: "image", key: "FIELD_png" },
                put(image(`AVATAR${hero}_png`, 208, 260), { centerX: 0, bottom: 4 }),
                put(
                    { ...stack({ is: "image", key: "BUBBLE_png" }, put(said, { left: 12, top: 10 })), w: 186, h: 136 },
                    { left: 10, top: 12 },
                ),
                put(image("BUBBLE_TAIL_png", 18, 15), { left: 94, top: 145 }),
            ),
            ...{ w: 206, h: 442 },
        },
        { right: 0, top: 6 },
    );

/**
 * Fits the words into the speech bubble of 186 x 136: they start at (12, 10), so 162 x 116 leaves
 * 12 at both sides and 10 above and below. A larger bubble needs a larger box here.
 */
const said = { w: 162, h: 116, size: 15, line: 23 };

/** Code puts the list of 500 x 378 at (8, 14). */
export const CHAT_PUBLIC_UI = skin(
    VIEW.w,
    VIEW.h,
    put({ ...inset(), ...LIST }, { left: 0, top: 6 }),
    put(named("groupNone", { ...stack(put(words("还没人开口，你先来。", "note", { size: 16 }), { centerX: 0, centerY: 0 })), ...LIST }), {
        left: 0,
        top: 6,
    }),
    speech(0, 407),
    speaker(602, label("txtTopic", "text", said)),
);

/** Code puts the list of 500 x 374 at (8, 16). */
export const CHAT_UNION_UI = skin(
    VIEW.w,
    VIEW.h,
    put({ ...inset(), ...LIST }, { left: 0, top: 6 }),
    speech(0, 407),
    speaker(614, words("关起门来说话，<br>外人听不见。", "text", said)),
);

/** Code puts the friends (174 x 400) at (8, 34) and the talk (500 x 375) at (212, 34). */
export const CHAT_FRIEND_UI = skin(
    720,
    VIEW.h,
    put(label("txtNum", "name", { w: 190, size: 15 }), { left: 0, top: 2 }),
    put({ ...inset(), w: 190, h: 416 }, { left: 0, top: 26 }),
    put(image("STRIPE_png", 300, 26, "imgBG"), { left: 204, top: 0 }),
    put(label("txtName", "name", { align: "left", size: 15 }), { left: 229, top: 2 }),
    put(image("BTN_REDUCE_png", 26, 27, "btnDel"), { right: 4, top: 0 }),
    put({ ...inset(), w: LIST.w, h: 387 }, { left: 204, top: 28 }),
    put(
        {
            ...words("先点一位好友。<br>还没有？去大厅点别人的话，就能加。", "note", { size: 15, w: 500, line: 26 }),
            name: "txtNone",
        },
        { left: 212, top: 196 },
    ),
    speech(204, 418),
);

/**
 * As wide as the friends' list that code lays. The second card face lies hidden over the first but
 * under the name and the message sign, so showing it covers neither. The name ends at 142, just
 * where the sign begins, so it can't be made wider.
 */
export const CHAT_FRIEND_ITEM = skin(
    174,
    46,
    card(),
    put(hidden(image("CARD_ON_png", 174, 46, "imgKuang")), { left: 0, top: 0 }),
    put(label("txtName", "name", { w: 130, align: "left", size: 15 }), { left: 12, top: 12 }),
    put(icon("noto:speech-balloon", 24, "imgMsg"), { right: 8, top: 11 }),
);

/** Code makes the bubble and the plate as wide as their words and moves own lines to the right. */
export const CHAT_ITEM = skin(
    500,
    70,
    put(image("GLASS_png", 120, 22, "imgLabel"), { left: 0, top: 0 }),
    put(label("txtName", "light", { size: 13, align: "left" }), { left: 7, top: 1 }),
    put(
        named("groupVip", {
            ...stack(
                put(image("RIBBON_TAG_png", 50, 20), { left: 0, top: 0 }),
                put(words("VIP", "light", { size: 11 }), { left: 5, top: 2 }),
                put(label("txtVip", "bright", { size: 12, w: 18 }), { left: 27, top: 1 }),
            ),
            ...{ w: 50, h: 20 },
        }),
        { left: 122, top: 1 },
    ),
    put(image("BUBBLE_png", 200, 42, "imgBG"), { left: 0, top: 26 }),
    put(label("txtDialog", "text", { size: 15, align: "left" }), { left: 20, top: 36 }),
);
