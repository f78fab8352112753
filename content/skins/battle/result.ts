import { actions, popup, screen } from "../kit";
import { gold, icon, image, slot, wood } from "../kitButtons";
import { column, named, type Part, put, stack } from "../kitLayout";
import { words } from "../kitText";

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

const ADVICE = [
    { sign: "noto:crossed-swords", face: "red", title: "武将升级" },
    { sign: "noto:shield", face: "silk", title: "换好装备" },
    { sign: "game-icons:light-helm:steel", face: "jade", title: "训练兵士" },
    { sign: "noto:bomb", face: "gold", title: "带足道具" },
];

/** Below the lines that tell what the defeat cost; a tap on an advice leads to where it can be followed. */
export const LOSE_UI = screen(
    put(image("BAND_png", 960, 236), { left: 0, top: 202 }),
    put(image("DIVIDER_png", 640, 12), { left: 160, top: 196 }),
    put(image("DIVIDER_png", 640, 12), { left: 160, top: 432 }),
    put(slot("imgWord", 360, 110), { left: 300, top: 82 }),
    put(words("想赢下一场，不妨先做一件：", "light", { size: 16 }), { centerX: 0, top: 216 }),
    ...ADVICE.map(({ sign, face, title }, i) => {
        const advice = column(image(`ROUND 100 ${face} ${sign}`, 100, 104, `btnFunc${i}`), words(title, "bright", { size: 18, w: 140 }));
        return put(named(`groupFunc${i}`, { ...advice, w: 140, h: 140 }), { left: 176 + 156 * i, top: 256 });
    }),
    put(gold("btnClose", "收兵", "L", 160), { left: 400, top: 458 }),
);

/** Rays that turn, and before them a ribbon with the word of victory. */
const victory = (top: number): Part[] => [
    put(image("RAYS_png", 620, 620, "imgShine"), { left: 170, top: top - 250 }),
    put(
        {
            ...named(
                "groupWord",
                stack(
                    put(image("STAR_BIG_png", 84), { left: 208, top: 0 }),
                    put(image("STAR_BIG_png", 64), { left: 128, top: 18 }),
                    put(image("STAR_BIG_png", 64), { left: 308, top: 18 }),
                    put(image("RIBBON_png", 500, 110), { left: 0, top: 58 }),
                    put(image("WORD_WIN_png", 325, 100), { left: 88, top: 52 }),
                ),
            ),
            w: 500,
            h: 170,
            middle: true,
        },
        { left: 230, top: top - 80 },
    ),
];

export const WIN_NONE_UI = screen(
    ...victory(220),
    put({ ...column(gold("btnClose", "凯旋", "L", 170)), w: 170, h: 50 }, { left: 395, top: 400 }),
);

/** Code lays the rewards on the band, at y 368. */
export const WIN_REWARD_UI = screen(
    ...victory(150),
    put(image("BAND_png", 960, 134), { left: 0, top: 326 }),
    put(image("DIVIDER_png", 640, 12), { left: 160, top: 320 }),
    put(image("DIVIDER_png", 640, 12), { left: 160, top: 454 }),
    put(words("战利品", "bright", { size: 17 }), { centerX: 0, top: 338 }),
    put(gold("btnClose", "收下", "L", 170), { left: 395, top: 474 }),
);
