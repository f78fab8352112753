import type { Job } from "../../jobs";
import { PICTURES } from "./pictures";

/** What the loading panel shows is there before everything else; the screens and words come with the town. */
const FIRST = ["UI_LOCK_BG_jpg", "BAR_png", "BATTLE_BAR_GOLD_png", "LOGO_png", "BTN_GOLD_M_png", "BTN_GOLD_M_DOWN_png"];
const LATER = /^(UI_SCREEN_BG|IMG_|WORD_|LABEL_WORD|ARMY_SKILL|TARGET|RAYS|ALARM|STAR_BIG)/;

export const jobs = (): Job[] =>
    Object.keys(PICTURES).map(key => ({
        family: "art/interface",
        key,
        groups: [FIRST.includes(key) ? "preload" : LATER.test(key) && !PICTURES[key].slice ? "home" : "title"],
        arg: null,
    }));
