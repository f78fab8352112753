import type { Job } from "../../jobs";
import { SCENES } from "./pictures";

/** Groups by key. Backgrounds of which a scene shows only one are left out: each is loaded when it is shown. */
const GROUPS: [RegExp, string][] = [
    [/^TITLE_BG/, "title"],
    [/^TOWN_/, "home"],
    [/^(IMG_BARRACK|BATTLE_ENEMY_TOWN|IMG_GATHER|FJZ_(GROUND|STAND))/, "battle"],
    [/^(BTN_TOWN|AREA_)/, "world"],
    [/^BTN_REALM/, "realm"],
    [/^(FUBEN_(PREVIEW|MAP)|FJZ_HELP)/, "fuben"],
    [/^REALM_ENTRY/, "land"],
    [/^BIRD_TREE/, "npc"],
    [/^UNION_(?!FARWAR_BG)/, "union"],
];

export const jobs = (): Job[] =>
    Object.keys(SCENES).map(key => ({
        family: "art/scenes",
        key,
        groups: GROUPS.filter(([keys]) => keys.test(key)).map(([, group]) => group),
        arg: null,
    }));
