/*
 * Describes the windows and list rows for entering a mission and for sweeping it, built once when
 * the module loads. The two stage windows come from shared builders and get little more than the
 * names of their labels, while the rows are laid out by hand. Names such as imgIcon and txtName
 * are the handles by which other code can reach a part, so a renamed part needs the same change
 * there. Later parts lie over earlier ones, so frames come before icons and labels.
 */
import { popup } from "../../kit";
import { gold, image, slot, wood } from "../../kitButtons";
import { listGround } from "../../kitCells";
import { hidden, named, put, row, skin, stack } from "../../kitLayout";
import { label } from "../../kitText";
import { stageEnter, stageSweep } from "../../stageWindows";

export const MISSION_ENTER_UI = stageEnter(
    { enemies: "scrEnemy", drops: "scrDrop", stars: "txtCondition" },
    "小关只掉悬赏要的东西，首胜有赏。",
    put(label("txtUnlock", "gain", { w: 330, align: "left" }), { left: 80, top: 420 }),
);

/** An enemy of the mission; generals are larger. The labels mark high physical or magic defence. */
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

export const MISSION_SWEEP_UI = stageSweep({ amount: "txtAmount", energy: "txtEnergy", lord: "txtExpLord", hero: "txtExpHero" });

/**
 * The 48 wide icon sits 6 from either side of its 60 wide frame. The name is 66 wide and starts at
 * -3, so it may stick out 3 on both sides, and neighbours in a list need that much room.
 */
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

/**
 * A larger row than the team's, with a tick. The tick starts hidden and comes last, so that it
 * covers the top right corner of the frame, from 50 to 90, once it is shown.
 */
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
