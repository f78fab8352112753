import { popup, titleLabel } from "../../kit";
import { gold, icon, image, knobButton, red, slot, wood } from "../../kitButtons";
import { field, heading, listGround } from "../../kitCells";
import { hidden, hole, named, type Part, put, row, skin, space, stack } from "../../kitLayout";
import { label, words } from "../../kitText";

/** A strip that is dragged to the side. */
const scroller = (name: string, w: number, h: number, content: Part): Part => ({
    is: "scroller",
    name,
    scroll: "horizontal",
    w,
    h,
    children: [put(content, { left: 0, top: 0 })],
});

/** What waits in a mission, and the two ways in. */
export const MISSION_ENTER_UI = popup(
    titleLabel("txtName", 190),
    [880, 430],
    [
        put(
            {
                ...field(
                    { ...row(heading("敌军"), space(), label("txtDanger", "loss", { w: 190, text: "险地：先打近处的" })), h: 22 },
                    scroller("scrEnemy", 808, 108, hole("groupEnemy", 800, 108)),
                ),
                pad: [10, 6],
                gap: 4,
                w: 828,
                h: 150,
            },
            { left: 66, top: 106 },
        ),
        put(
            {
                ...field(
                    {
                        ...row(heading("星级"), space(), ...[0, 1, 2].map(i => image("LABEL_STAR_BG_png", 28, 28, `imgStar${i}`))),
                        h: 28,
                        gap: 2,
                    },
                    label("txtCondition", "text", { h: 72, line: 23, align: "left" }),
                ),
                gap: 4,
                w: 334,
                h: 128,
            },
            { left: 66, top: 264 },
        ),
        put(
            {
                ...field(
                    heading("可能掉落"),
                    stack(
                        scroller("scrDrop", 464, 80, hole("groupDrop", undefined, 80)),
                        named("groupNone", { ...row(icon("noto:pushpin", 24), words("小关不掉东西，首胜有赏。", "note")), w: 456, h: 80 }),
                    ),
                ),
                gap: 4,
                w: 484,
                h: 128,
            },
            { left: 410, top: 264 },
        ),
        put(label("txtUnlock", "gain", { w: 330, align: "left" }), { left: 80, top: 420 }),
        put(
            {
                ...row(
                    icon("noto:high-voltage", 28),
                    label("txtEnergy", "price", { w: 48, align: "left", size: 18 }),
                    red("btnSD", "扫荡", "L", 128),
                    gold("btnEnter", "出战", "L", 168),
                ),
                gap: 10,
            },
            { right: 72, top: 410 },
        ),
    ],
    { close: "button" },
);

/** One of those who wait; generals are larger. Hard to hurt by blows, or by magic. */
export const MISSION_ENEMY_ITEM = skin(
    80,
    108,
    put(
        {
            ...named(
                "groupIcon",
                stack(put(image("HERO_COLOR_BG3_png", 66), { left: 0, top: 0 }), put(slot("imgIcon", 62), { left: 2, top: 2 })),
            ),
            w: 66,
            h: 66,
            middle: true,
        },
        { left: 7, top: 2 },
    ),
    put(label("txtName", "name", { w: 80, size: 13 }), { left: 0, top: 68 }),
    put(hidden(label("txtTip0", "loss", { w: 80, size: 12, text: "皮糙肉厚" })), { left: 0, top: 88 }),
    put(hidden(label("txtTip1", "loss", { w: 80, size: 12, text: "不怕法术" })), { left: 0, top: 88 }),
);

const ground = (title: string, left: number, top: number, w: number, h: number): Part =>
    put({ ...field(heading(title), space()), pad: [8, 6], w, h }, { left, top });

/** Code lays the drops at (149, 153) and the team at (494, 162). */
export const MISSION_SWEEP_UI = popup("扫荡", "L", [
    ground("每次可能掉落", 134, 114, 344, 176),
    ground("扫荡队伍", 486, 114, 342, 176),
    put(words("点一下换人，武将跟着长经验。", "small"), { left: 560, top: 264 }),
    put(
        {
            ...field(row(label("txtExpLord", "name", { w: 320 }), label("txtExpHero", "name", { w: 320 })), {
                ...row(
                    words("次数", "name"),
                    knobButton("btnReduce", "REDUCE"),
                    stack(image("INPUT_png", 110, 36), label("txtAmount", "name", { w: 110, h: 36, size: 18 })),
                    knobButton("btnAdd", "ADD"),
                    wood("btnAll", "全部", "S"),
                    space(30),
                    icon("noto:high-voltage", 26),
                    label("txtEnergy", "name", { w: 110, size: 17, align: "left" }),
                ),
                h: 40,
            }),
            w: 694,
            h: 100,
        },
        { left: 134, top: 304 },
    ),
    put(red("btnSD", "开始扫荡", "L", 180), { centerX: 0, top: 426 }),
]);

export const SWEEP_TEAM_ITEM = skin(
    60,
    84,
    put(image("DEPOT_ITEM_BG_png", 60, 60, "imgBG"), { left: 0, top: 0 }),
    put(image("GOOD_COLOR_KUANG4_png", 60, 60, "imgKuang"), { left: 0, top: 0 }),
    put(slot("imgIcon", 48), { left: 6, top: 5 }),
    put(label("txtLevel", "count", { w: 56, size: 12 }), { left: 2, top: 42 }),
    put(label("txtName", "name", { w: 66, size: 13 }), { left: -3, top: 62 }),
);

/** Code lays the list at (140, 97), 680 x 300. */
export const SWEEP_CHOOSE_UI = popup(
    "选五位武将",
    [760, 476],
    [
        listGround(140, 97, 680, 300),
        put({ ...row(wood("btnCancel", "取消"), gold("btnOK", "就他们了", "L", 150)), gap: 26 }, { centerX: 0, top: 430 }),
    ],
    { close: null },
);

export const SWEEP_CHOOSE_ITEM = skin(
    90,
    112,
    put(image("HERO_COLOR_BG3_png", 80, 80, "imgBG"), { left: 5, top: 0 }),
    put(image("GOOD_COLOR_KUANG4_png", 80, 80, "imgKuang"), { left: 5, top: 0 }),
    put(slot("imgIcon", 64), { left: 13, top: 7 }),
    put(label("txtLevel", "count", { w: 80, size: 13 }), { left: 5, top: 60 }),
    put(label("txtName", "name", { w: 96, size: 14 }), { left: -3, top: 84 }),
    put(hidden(image("CHECK_png", 40, 40, "imgChoose")), { left: 50, top: 0 }),
);
