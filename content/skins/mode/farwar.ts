import { board, popup, screen, titleLabel } from "../kit";
import { dotted, gold, icon, image, knob, red, round } from "../kitButtons";
import { card, field, heading, listGround } from "../kitCells";
import { hole, named, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** The map of the guild war; code puts the stages in. */
export const UNION_FARWAR_UI = screen(
    { is: "image", key: "UNION_FARWAR_BG_jpg", touch: "self" },
    hole("groupTown"),
    put(board("军团战"), { left: 42, top: 8 }),
    put(image("BTN_CLOSE_png", 46, 48, "btnClose"), { left: 12, top: 10 }),
    put(knob("btnHelp", "HELP"), { left: 256, top: 14 }),
    put(dotted(round("btnBox", "noto:wrapped-gift", "奖励", "gold", 68), "imgDotBox"), { right: 10, bottom: 8 }),
    put(
        {
            ...row(
                round("btnCamp", "noto:crossed-swords", "武将"),
                round("btnPack", "noto:scroll", "锦囊", "silk"),
                round("btnPet", "noto:paw-prints", "宠物", "jade"),
            ),
            gap: 4,
        },
        { right: 98, bottom: 8 },
    ),
);

/** A stronghold with its number; its foot is at (16, 66). */
export const UNION_FARWAR_ITEM = skin(
    32,
    66,
    put(
        {
            ...named(
                "group",
                stack(
                    put(image("UNION_STAGE_png", 64, 80, "img"), { left: 0, top: 0 }),
                    put(label("txt", "bright", { w: 64, size: 17 }), { left: 0, top: 62 }),
                ),
            ),
            ...{ w: 64, h: 90 },
        },
        { left: -16, top: -4 },
    ),
);

/** Code puts ten enemies in, 80 apart. */
export const UNION_FARWAR_ENTER_UI = popup(
    titleLabel("txtName", 190),
    [880, 310],
    [
        put(
            {
                ...field(heading("敌军"), {
                    is: "scroller",
                    name: "scrollEnemy",
                    scroll: "horizontal",
                    ...{ w: 808, h: 108 },
                    children: [put(hole("groupEnemy", 800, 108), { left: 0, top: 0 })],
                }),
                ...{ pad: [10, 6], gap: 4, w: 828, h: 150 },
            },
            { left: 66, top: 172 },
        ),
        put(words("打赢了记在全团头上，奖励在地图右下角领。", "note", { size: 15 }), { left: 80, top: 352 }),
        put(label("txtNum", "name", { w: 160, size: 17, align: "right" }), { right: 260, top: 350 }),
        put(red("btnEnter", "出战", "L", 168), { right: 76, top: 336 }),
    ],
    { frame: "WOOD" },
);

/** Code puts the list of 440 x 350 at (262, 144). */
export const UNION_FARWAR_REWARD_UI = popup(
    "军团战奖励",
    [520, 490],
    [put(label("txtWin", "name", { w: 300, size: 18 }), { left: 330, top: 96 }), listGround(262, 144, 440, 350)],
    { frame: "WOOD" },
);

/** Code puts three rewards in from (102, 10) on, 68 apart. */
export const UNION_FARWAR_REWARD_ITEM = skin(
    440,
    80,
    put(card(), { left: 0, top: 0, right: 0, bottom: 0 }),
    put(icon("noto:japanese-castle", 32), { left: 34, top: 10 }),
    put(label("txtNeed", "name", { w: 96, size: 14 }), { left: 4, top: 46 }),
    put(gold("btnGet", "领取", "M"), { left: 322, top: 19 }),
    put(image("IMG_TIP_GET_png", 90, 52, "imgTip"), { left: 330, top: 14 }),
);
