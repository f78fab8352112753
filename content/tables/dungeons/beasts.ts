/*
 * Crosses every beast with every floor into one list and makes both the fights and their drops
 * from it. Both tables call dropOf with the same beast and floor, which keeps each fight tied to
 * its drop.
 */
import type { SlyjInforVORow } from "../../../src/config/campaign/SlyjInforVO";
import type { DropInforVORow } from "../../../src/config/goods/DropInforVO";
import { Good } from "../../../src/config/ids/Good";
import { BASE, draws } from "../cells";
import { heroRating } from "../curves";
import { enemy } from "../enemies";
import type { GoodName } from "../goodIds";
import { roleNamed } from "../people";

/** The factors on health and attack make up for the different skills of the beasts. */
const BEASTS: [name: string, soul: GoodName, health: number, attack: number, des: string][] = [
    ["青龙", "DRAGON_SOUL", 4.5, 0.55, "越打越多：体力每掉两成就放出分身，平砍不疼，要用技能。"],
    ["白虎", "TIGER_SOUL", 9, 0.75, "它一吼，全场武将掉血。带位大夫来。"],
    ["朱雀", "PHOENIX_SOUL", 5, 0.7, "火落在谁头上谁倒下。用技能打它，会多出一只。"],
    ["玄武", "TORTOISE_SOUL", 6, 0.7, "快倒下时硬得像石头，留着法术对付它。"],
];

/** The lord level that each floor asks for. */
const FLOORS = [40, 58, 78, 102, 132];
/**
 * The number of heroes that the required rating is reckoned for.
 */
const TEAM = 8;

/**
 * Leaves ten ids to a beast: the third beast, index 2, has 24723 on floor 3.
 */
const dropOf = (beast: number, floor: number): number => BASE.dungeon + 700 + 10 * beast + floor;

/**
 * Floors count from 1, beasts from 0.
 */
const all = BEASTS.flatMap(([name, soul, health, attack, des], beast) =>
    FLOORS.map((level, index) => ({ role: roleNamed(name), soul, health, attack, des, beast, level, floor: index + 1 })),
);

/**
 * The id is the beast's role and repeats on its five floors, so only id and floor together
 * identify a row. For lord level 40 the beast has level 36, while the rating is that of eight
 * heroes of level 42: 398221.
 */
export const fuben_slyj: SlyjInforVORow[] = all.map(({ role, health, attack, des, beast, level, floor }) => ({
    id: role,
    floor,
    att: enemy(role, level - 4, { kind: "boss", health, attack }),
    des: floor === 1 ? des : "",
    need_level: level,
    drop: dropOf(beast, floor),
    need_br: Math.round(TEAM * heroRating(level + 2)),
}));

/** Souls, and what the beasts' own kind likes. */
export const drop: DropInforVORow[] = all.map(({ soul, beast, floor }) => ({
    id: dropOf(beast, floor),
    amount: 1,
    reward: [Good[soul], 1 + floor, 3 + floor].join("&"),
    list: draws([60, "SOUL_JADE", floor, 2 * floor], [25, beast % 2 ? "GROW_FRUIT" : "FLAIR_FRUIT", 1], [15, "HATCH_STONE", 1]),
}));
