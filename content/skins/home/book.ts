/*
 * Describes the book of heroes and the window with the rewards for filling it. The book is put
 * together from parts built beforehand: a stage with the list on the left and the landscape on the
 * right, then the facts about the selected hero laid over it. The small hero cards and the reward
 * rows are separate skins that code creates. Two parts, for a hero who can still be recorded and
 * for one who already is, occupy the same place and exclude each other.
 */
import type { SkinNode } from "../../../src/engine/Theme";
import { centred, popup, screen, tabs } from "../kit";
import { gold, icon, image, knob, slot, wood } from "../kitButtons";
import { card, field, inset } from "../kitCells";
import { column, hidden, named, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** Code puts the heroes at (8, 8), and the figures of one and his troop on the landscape at (557, 130) and (665, 130). */
const stage: Part = {
    ...named(
        "groupMain",
        stack(
            put(inset(), { left: 0, top: 0, right: 570, bottom: 0 }),
            put(field(), { left: 350, top: 0, right: 0, bottom: 0 }),
            put(image("LANDSCAPE_png", 246, 164), { left: 488, top: 8 }),
            put(image("PLINTH_png", 104, 25), { left: 505, top: 122 }),
            put(image("PLINTH_png", 104, 25), { left: 613, top: 122 }),
        ),
    ),
    ...{ w: 911, h: 420 },
};

/**
 * Stands at x 386 in the popup and must stay narrow: it ends at 510, while the landscape begins at
 * 25 + 488 = 513. The size and the alignment to the start follow the spread, so they replace what
 * column() may have set.
 */
const who: Part = {
    ...column(
        row(image("LABEL_MAIN_ATT0_png", 34, 34, "imgMain"), label("txtName", "name", { w: 76, size: 19, align: "left" })),
        label("txtKind", "note", { w: 116, size: 14, align: "left" }),
        { ...row(words("带", "note", { size: 14 }), label("txtArmy", "name", { w: 90, align: "left", size: 15 })), gap: 8 },
    ),
    ...{ w: 124, h: 130, across: "start" },
};

/**
 * Fills the gap to the right of the landscape, which ends at 759 in the popup. From 772 it reaches
 * to 922, the same right edge as the stripe and the card below.
 */
const skill: Part = {
    ...card(words("技能", "name", { size: 15 }), slot("imgIcon", 64), words("点一下细看", "small")),
    ...{ w: 150, h: 140 },
};

/**
 * The price and the reward in one line, with the button at its end. Code hides groupOne as a
 * whole, so no piece of the line is left behind when the hero is recorded.
 */
const offer: Part = {
    ...named(
        "groupOne",
        row(
            words("交", "note"),
            slot("imgToken", 44),
            label("txtNeed", "name", { w: 70, align: "left" }),
            words("得", "note"),
            icon("own:ingot", 30),
            label("txtReward", "price", { w: 40, align: "left" }),
            gold("btnOne", "收录", "M"),
        ),
    ),
    ...{ w: 380, h: 50, gap: 6 },
};

/**
 * Has the size of the offer, 380 by 50, and is put at the same (388, 448), so the line does not
 * jump when one replaces the other.
 */
const recorded: Part = {
    ...named("groupOK", row(icon("noto:open-book", 34), words("已收进图鉴", "name", { size: 17 }))),
    ...{ w: 380, h: 50 },
};

/**
 * The stage comes first, as it is the ground for the parts after it. It is put at (25, 91), so a
 * point inside it moves by that much: the figure's place at (557, 130) is (582, 221) in the popup.
 * The tabs, the hero's facts and the buttons are outside groupMain and are measured from the popup
 * itself. The red dot on the box starts hidden; code has to show it.
 */
export const CONSULT_UI: SkinNode = screen(
    centred(
        popup("图鉴", "XL", [
            put(stage, { left: 25, top: 91 }),
            put(tabs("btnTab", ["力量", "敏捷", "智谋"]), { left: 32, top: 56 }),
            put(knob("btnHelp", "HELP"), { left: 342, top: 52 }),
            put(words("收录奖励", "name", { size: 15 }), { left: 800, top: 60 }),
            put(image("IMG_BOX_CLOSE_png", 46, 46, "btnBox"), { left: 872, top: 44 }),
            hidden(put(image("DOT_png", 18, 18, "imgDot"), { left: 904, top: 42 })),
            put(who, { left: 386, top: 104 }),
            put(skill, { left: 772, top: 102 }),
            put({ is: "image", key: "STRIPE_png", w: 536, h: 74 }, { left: 386, top: 270 }),
            put(label("txtAtt", "text", { w: 500, h: 72, line: 24, align: "left", size: 15 }), { left: 400, top: 271 }),
            put({ ...card(), w: 536, h: 76 }, { left: 386, top: 356 }),
            put(label("txtDes", "note", { w: 504, h: 60, line: 22, align: "left", size: 15 }), { left: 402, top: 364 }),
            put(recorded, { left: 388, top: 448 }),
            put(offer, { left: 388, top: 448 }),
            put(wood("btnAll", "全部收录", "M", 118), { left: 802, top: 452 }),
        ]),
    ),
);

/**
 * The group holds only the picture with its ground and frame. Name, lock and dot stay outside, so
 * an effect on the group leaves them as they are. The frame of 63 from x 15 is centred in the 93,
 * and the name starts at 73, just below the group's 72.
 */
export const CONSULT_ITEM: SkinNode = skin(
    93,
    95,
    put(
        {
            ...named(
                "group",
                stack(
                    put(image("HERO_COLOR_BG3_png", 63, 63, "imgBG"), { left: 15, top: 6 }),
                    put(image("GOOD_COLOR_KUANG0_png", 63, 63, "imgKuang"), { left: 15, top: 6 }),
                    put(slot("imgIcon", 49), { left: 22, top: 12 }),
                ),
            ),
            ...{ w: 93, h: 72 },
        },
        { left: 0, top: 0 },
    ),
    put(label("txtName", "name", { w: 93, size: 14 }), { left: 0, top: 73 }),
    put(image("IMG_ICON_LOCK_png", 24, 24, "imgLock"), { left: 12, top: 47 }),
    put(image("DOT_png", 18, 18, "imgTip"), { left: 68, top: 0 }),
);

/**
 * The inset, 178 to 782, is left empty for the rows. It is 16 wider than COLLECT_ITEM, so a
 * centred row keeps 8 on each side.
 */
export const COLLECT_UI: SkinNode = popup("收录奖励", "M", [
    put(label("txtTotal", "name", { w: 560 }), { centerX: 0, top: 108 }),
    put({ ...inset(), w: 604, h: 330 }, { left: 178, top: 138 }),
]);

/**
 * Three states share the right end: the button, imgProcess and imgFinish. The two stamps have
 * separate names and equal places, so code switches between parts here and does not swap a
 * picture. The text ends at 252, which leaves the space up to 466 for the reward.
 */
export const COLLECT_ITEM: SkinNode = skin(
    588,
    60,
    card(),
    put(label("txtInfor", "name", { w: 236, h: 44, align: "left", size: 15 }), { left: 16, top: 8 }),
    put(gold("btnGet", "领取", "M"), { left: 466, top: 8 }),
    put(image("IMG_TIP_PROCESS_png", 82, 50, "imgProcess"), { left: 478, top: 4 }),
    put(image("IMG_TIP_GET_png", 82, 50, "imgFinish"), { left: 478, top: 4 }),
);
