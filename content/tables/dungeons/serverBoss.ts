import type { Tables } from "../../../src/config/Tables";
import { BASE, goods } from "../cells";
import { enemy } from "../enemies";
import { roleNamed } from "../people";

/** The health is meant for ten heroes of this level; the damage of all players within an evening adds up. */
const LEVEL = 45;
const HEALTH = 45_000_000;

export const server_boss: Tables["server_boss"] = [
    {
        open: 1,
        reward: BASE.boss + 1,
        // His class adds his skill, so the record names none.
        arg: enemy(roleNamed("蚩尤"), LEVEL, { kind: "boss", attack: 0.7, skilled: false }).replace(/&\d+/, `&${HEALTH}`),
        hp: HEALTH,
        des: "睡了三千年，让锣吵醒了。会分身，偶尔一斧子不管你穿多厚。谁打的都算数。",
    },
];

export const reward: Tables["reward"] = [
    { id: BASE.boss + 1, list: goods("HERO_SOUL", 10, "QIONGQI_SOUL", 2, "GOLD_BOX", 1, "INGOT", 20) },
];
