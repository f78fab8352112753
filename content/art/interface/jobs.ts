import { keysOf, skins } from "../../gather";
import type { Job } from "../../jobs";
import { PICTURES } from "./pictures";

/** The loading panel needs these, so they are loaded before everything else. */
const FIRST = ["UI_LOCK_BG_jpg", "BAR_png", "BATTLE_BAR_GOLD_png", "LOGO_png", "BTN_GOLD_M_png", "BTN_GOLD_M_DOWN_png"];
/** Full-screen backgrounds. */
const WINDOWS = /^(UI_|UNION_POP_BG|IMG_(DUEL|FUBEN))/;
/** Fighting birds, which fight outside the battle scene, need these words too. */
const BIRDS = /^IMG_WORD_(MISS|CRIT_PHY)_/;
const BATTLE = /^(IMG_WORD|IMG_FLAG|WORD_WIN|LABEL_WORD|ARMY_SKILL|TARGET|IMG_BATTLE|BATTLE_(?!BAR))/;

/** Pictures that windows before the town need are loaded with the title, the others with the town, after it, or with the first battle. */
export async function jobs(): Promise<Job[]> {
    const early = new Set((await skins()).filter(({ file }) => /skins\/(core|login)\//.test(file)).flatMap(({ value }) => keysOf(value)));
    const groupOf = (key: string): string => {
        if (FIRST.includes(key)) return "preload";
        if (["_", "_UP_"].some(raised => early.has(key.replace("_DOWN_", raised)))) return "title";
        if (WINDOWS.test(key)) return "windows";
        return BATTLE.test(key) ? "battle" : "home";
    };
    return Object.keys(PICTURES).map(key => ({
        family: "art/interface",
        key,
        groups: BIRDS.test(key) ? ["battle", "bird"] : [groupOf(key)],
        arg: null,
    }));
}
