/*
 * Describes the pause window and the screens after a battle: a defeat with advice, and a victory
 * with or without rewards. Pictures and words are fixed, while named parts are filled, shown or
 * tapped through code. Both victories share ribbon and word and differ in their height, which
 * makes room for the rewards.
 */
import { actions, popup, screen } from "../kit";
import { gold, icon, image, slot, wood } from "../kitButtons";
import { column, hidden, named, put } from "../kitLayout";
import { words } from "../kitText";
import { band, victoryRibbon, wordOfVictory } from "../victory";

export const BATTLE_PAUSE_UI = popup(
    "暂停",
    "S",
    [
        icon("noto:teapot", 72),
        words("两军各退一步，先喝口茶。", "text", { size: 16 }),
        actions(wood("btnQuit", "退兵", "L", 140), gold("btnBack", "再战", "L", 140)),
    ],
    { close: null },
);

/**
 * The position in this list becomes the number in the button's name, so a new order also needs a
 * change where the taps are handled.
 */
const ADVICE = [
    { sign: "noto:crossed-swords", face: "red", title: "武将升级" },
    { sign: "noto:shield", face: "silk", title: "换好装备" },
    { sign: "game-icons:light-helm:steel", face: "jade", title: "训练兵士" },
    { sign: "noto:bomb", face: "gold", title: "带足道具" },
];

/** Below the lines that tell what the defeat cost; a tap on an advice leads to where it can be followed. */
export const LOSE_UI = screen(
    ...band(202, 236),
    put(slot("imgWord", 360, 110), { left: 300, top: 82 }),
    put(named("txtAdvice", words("想赢下一场，不妨先做一件：", "light", { size: 16 })), { centerX: 0, top: 216 }),
    hidden(
        put(
            named(
                "txtPlay",
                words("下一场等敌人挤成一堆，再放技能。<br>还差一点，就把打赢过的关再打一遍。", "bright", { size: 20, line: 36 }),
            ),
            {
                centerX: 0,
                top: 288,
            },
        ),
    ),
    ...ADVICE.map(({ sign, face, title }, i) => {
        // Sign and face become part of the picture's key, such as "ROUND 100 silk noto:shield".
        const advice = column(image(`ROUND 100 ${face} ${sign}`, 100, 104), words(title, "bright", { size: 18, w: 140 }));
        return put(named(`btnFunc${i}`, { ...advice, w: 140, h: 140 }), { left: 176 + 156 * i, top: 256 });
    }),
    put(gold("btnClose", "收兵", "L", 160), { left: 400, top: 458 }),
);

/**
 * Without rewards the ribbon sits 70 lower than in the skin below.
 */
export const WIN_NONE_UI = screen(
    ...victoryRibbon(-30, 140, wordOfVictory()),
    put({ ...column(gold("btnClose", "凯旋", "L", 170)), w: 170, h: 50 }, { left: 395, top: 400 }),
);

/** Code lays the rewards on the band, at y 368. */
export const WIN_REWARD_UI = screen(
    ...victoryRibbon(-100, 70, wordOfVictory()),
    ...band(326, 134),
    put(words("战利品", "bright", { size: 17 }), { centerX: 0, top: 338 }),
    put(gold("btnClose", "收下", "L", 170), { left: 395, top: 474 }),
);
