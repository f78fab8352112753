/*
 * Builds the window in which the player decides what to do with a captured general. The upper half
 * shows the portrait, six facts and the skill; the lower half offers three cards made by one
 * helper, which takes the cost, the chance and the button as ready parts. That lets the third
 * card, which has no price and no rate, pass plain words in both places. The popup gets null for
 * its close option, so the choice is meant to go through the buttons.
 */
import { popup } from "../kit";
import { gold, icon, image, slot, wood } from "../kitButtons";
import { card, fact, field, heading, portrait } from "../kitCells";
import { column, hidden, type Part, put, row, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** A way to win the prisoner over: its cost, its chance, and its button. */
const way = (sign: string, cost: Part, chance: Part, button: Part): Part => ({
    ...card(
        {
            ...row(icon(sign, 44), { ...column(cost, chance), gap: 2, w: 112 }),
            gap: 8,
            h: 52,
        },
        button,
    ),
    gap: 6,
    w: 216,
    h: 124,
});

/**
 * The name is a parameter because two of these stand in the same window, and txtRate0 and txtRate1
 * must stay apart for code to fill them. It has to fit the column of 112 inside a card: the number
 * takes 54 and the gap 4, which leaves 54 for the words.
 */
const chance = (name: string): Part => ({
    ...row(words("成功率", "note"), label(name, "name", { w: 54, size: 18, align: "left" })),
    gap: 4,
});

/**
 * Placement is by hand, so widths have to add up. Three cards of 216 with two gaps of 10 need 668
 * of the row's 680, and a fourth would not fit. The facts end at 274 + 280 = 554, before the skill
 * field at 566. The small slot comes after the portrait so that it lies over its lower left
 * corner, and the drag sign hangs over the skill's corner through negative offsets.
 */
export const BATTLE_CAPTURE_UI = popup(
    "抓到一员大将",
    [720, 430],
    [
        put({ ...portrait(104, { icon: "imgIconHero" }) }, { left: 150, top: 112 }),
        put(slot("imgMain", 34), { left: 144, top: 190 }),
        put(label("txtName", "name", { w: 130, h: 28, size: 20 }), { left: 137, top: 222 }),
        put(
            {
                ...column(
                    row(fact("力量", "txtPow"), fact("敏捷", "txtAgi")),
                    row(fact("智谋", "txtWit"), fact("兵种", "txtArmy")),
                    row(fact("政务", "txtPolicy"), fact("忠诚", "txtLoyal")),
                ),
                w: 280,
                h: 120,
                gap: 4,
            },
            { left: 274, top: 112 },
        ),
        put(
            {
                ...field(
                    heading("绝技"),
                    row(
                        {
                            ...stack(
                                put(slot("imgIconSkill", 58), { left: 0, top: 4 }),
                                hidden(put(image("DRAG_png", 26, 26, "imgDrag"), { right: -6, top: -4 })),
                            ),
                            w: 60,
                            h: 66,
                        },
                        label("txtSkill", "text", { h: 84, size: 13, line: 19, align: "left" }),
                    ),
                ),
                w: 256,
                h: 142,
                gap: 4,
                pad: [10, 8],
            },
            { left: 566, top: 108 },
        ),
        put(
            {
                ...row(
                    way(
                        "noto:wrapped-gift",
                        { ...row(icon("own:coin", 22), label("txtMoney", "price", { w: 80, size: 17, align: "left" })), gap: 4 },
                        chance("txtRate0"),
                        gold("btnBribe", "送礼", "M", 140),
                    ),
                    way(
                        "noto:speech-balloon",
                        words("不花钱", "name", { size: 16 }),
                        chance("txtRate1"),
                        gold("btnAdvise", "劝说", "M", 140),
                    ),
                    way(
                        "noto:dove",
                        words("没谈成再说", "name", { size: 15 }),
                        words("留几件信物", "note"),
                        wood("btnFree", "放人", "M", 140),
                    ),
                ),
                gap: 10,
                w: 680,
                h: 124,
            },
            { left: 140, top: 272 },
        ),
        put(words("机会只有一次，想好了再开口。", "note", { size: 15 }), { centerX: 0, top: 420 }),
        put(image("BTN_HELP_png", 36, 38, "btnHelp"), { left: 786, top: 412 }),
    ],
    { close: null },
);
