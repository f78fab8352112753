/*
 * Derives what each troop costs and gains, and how it can be trained. ARMIES supplies the army
 * rows, while the training rows start from the troops' own role table, which also names their
 * skills. A new troop therefore needs an entry in both places. Training repeats the same LINES for
 * every troop and adds one row for its skill, with ids computed from the troop's id.
 */
import type { ArmyInforVORow } from "../../../src/config/hero/ArmyInforVO";
import type { TrainInforVORow } from "../../../src/config/hero/TrainInforVO";
import { costs, goods, numbers } from "../cells";
import { role as troops } from "./troops";

interface Army {
    id: number;
    /** Health gained with each level of the hero. */
    hp: number;
    attack: number;
    speed: number;
    rof: number;
    wood: number;
    ore: number;
    seconds: number;
    /** Gain of both defences with each level, if not the usual 40. */
    armour?: number;
    /**
     * Becomes 2 when left out.
     */
    dodge?: number;
}

const ARMIES: Army[] = [
    { id: 101, hp: 60, attack: 8, speed: 85, rof: 90, wood: 80, ore: 40, seconds: 8 },
    { id: 102, hp: 65, attack: 8.5, speed: 85, rof: 85, wood: 90, ore: 50, seconds: 9 },
    { id: 103, hp: 36, attack: 8, speed: 80, rof: 85, wood: 100, ore: 30, seconds: 9 },
    { id: 104, hp: 130, attack: 5, speed: 70, rof: 75, wood: 80, ore: 110, seconds: 12, armour: 56 },
    { id: 105, hp: 40, attack: 4, speed: 80, rof: 80, wood: 60, ore: 20, seconds: 6, armour: 38 },
    { id: 106, hp: 40, attack: 14, speed: 70, rof: 60, wood: 120, ore: 100, seconds: 13 },
    { id: 107, hp: 100, attack: 7, speed: 90, rof: 85, wood: 180, ore: 20, seconds: 11, armour: 46 },
    { id: 108, hp: 80, attack: 11, speed: 140, rof: 90, wood: 90, ore: 130, seconds: 13, dodge: 4 },
    { id: 109, hp: 40, attack: 4, speed: 80, rof: 80, wood: 20, ore: 60, seconds: 6, armour: 38 },
    { id: 110, hp: 34, attack: 6, speed: 85, rof: 80, wood: 90, ore: 60, seconds: 10, dodge: 4 },
    { id: 111, hp: 140, attack: 9, speed: 90, rof: 80, wood: 160, ore: 80, seconds: 14 },
    { id: 112, hp: 36, attack: 4, speed: 80, rof: 70, wood: 100, ore: 80, seconds: 12 },
    { id: 113, hp: 34, attack: 11, speed: 75, rof: 70, wood: 110, ore: 90, seconds: 12 },
    { id: 114, hp: 110, attack: 13, speed: 85, rof: 85, wood: 100, ore: 90, seconds: 12, armour: 46 },
    { id: 115, hp: 90, attack: 12, speed: 70, rof: 65, wood: 110, ore: 130, seconds: 15 },
    { id: 116, hp: 85, attack: 10, speed: 90, rof: 80, wood: 100, ore: 110, seconds: 13 },
    { id: 117, hp: 34, attack: 12, speed: 75, rof: 70, wood: 120, ore: 80, seconds: 13 },
    { id: 118, hp: 70, attack: 8, speed: 95, rof: 90, wood: 110, ore: 40, seconds: 10, dodge: 8 },
    { id: 119, hp: 36, attack: 9, speed: 65, rof: 50, wood: 130, ore: 90, seconds: 14 },
    { id: 120, hp: 34, attack: 8, speed: 90, rof: 90, wood: 110, ore: 20, seconds: 9 },
    { id: 121, hp: 95, attack: 12, speed: 90, rof: 85, wood: 90, ore: 80, seconds: 11, armour: 44 },
    { id: 122, hp: 420, attack: 26, speed: 50, rof: 50, wood: 400, ore: 260, seconds: 34, armour: 52 },
    { id: 123, hp: 60, attack: 9, speed: 110, rof: 95, wood: 90, ore: 50, seconds: 9, dodge: 5 },
    { id: 124, hp: 95, attack: 13, speed: 150, rof: 85, wood: 80, ore: 100, seconds: 11, armour: 44 },
    { id: 125, hp: 60, attack: 7, speed: 95, rof: 85, wood: 120, ore: 60, seconds: 12, dodge: 4 },
    { id: 126, hp: 65, attack: 14, speed: 115, rof: 100, wood: 70, ore: 90, seconds: 10, dodge: 6 },
    { id: 127, hp: 80, attack: 11, speed: 85, rof: 85, wood: 110, ore: 100, seconds: 12 },
];

/**
 * The values in att_list are told apart only by position, so none may be dropped or moved. Troop
 * 101 gives 60&8&40&40&2&1.5&1.5&3&3&0&0&85&90. The attribute numbers in LINES match these
 * positions counted from 3: health comes first and is 3, rof comes thirteenth and is 15.
 */
export const army: ArmyInforVORow[] = ARMIES.map(({ id, hp, attack, armour = 40, dodge = 2, speed, rof, wood, ore, seconds }) => ({
    id,
    wood,
    mine: ore,
    time: seconds,
    att_list: [hp, attack, armour, armour, dodge, 1.5, 1.5, 3, 3, 0, 0, speed, rof].join("&"),
}));

interface Line {
    attribute: number;
    name: string;
    des: string;
    levels: number;
    /** What each level adds. */
    step: number;
    /**
     * Puts the gains into att_fix_list instead of att_per_list.
     */
    flat?: boolean;
}

/**
 * The position here sets the id of a training row, and the skill's row follows the last line, so
 * adding or moving a line changes ids for all troops.
 */
const LINES: Line[] = [
    { attribute: 3, name: "扎马步", levels: 20, step: 8, des: "体力加###0，站得住才打得赢。" },
    { attribute: 4, name: "磨刀", levels: 20, step: 8, des: "攻击加###0，刀钝了费胳膊。" },
    { attribute: 5, name: "补甲", levels: 20, step: 8, des: "物防加###0，窟窿先补上。" },
    { attribute: 6, name: "贴符", levels: 20, step: 8, des: "法防加###0，贴正了才管用。" },
    { attribute: 15, name: "绑腿", levels: 10, step: 3, flat: true, des: "攻速加###0，腿脚利索，手就不慢。" },
];

const SKILL_LEVELS = 6;

/**
 * Gold grows with the square of the level and orders grow evenly: level 10 costs 40000 gold and 10
 * orders.
 */
const drill = (level: number): string => goods("GOLD", 400 * level * level, "TRAIN_ORDER", level);

function linesOf(troop: number, skill: number): TrainInforVORow[] {
    // Each troop has a block of ten ids: 101 starts at 11 and 102 at 21. With the skill's row in
    // the same block, LINES can hold at most nine entries before blocks overlap. Now 101 uses 11
    // to 15 for attributes and 16 for its skill.
    const firstId = 10 * (troop - 100) + 1;
    // Only the skill's row sets func_type, and its func_arg is a skill id rather than an
    // attribute.
    const own = { id: firstId + LINES.length, role_id: troop, func_type: 1, func_arg: skill };
    // Gains are totals for the level reached, not increments: with step 8, level 20 stands at 160.
    // An attribute takes 1 dot a level up to 10 and 2 beyond. Skills are dearer, as they pay the
    // drill of three times their level: level 6 costs as much as attribute level 18, 129600 gold
    // and 18 orders.
    return [
        ...LINES.map(({ attribute, name, levels, step, flat, des }, index) => ({
            id: firstId + index,
            role_id: troop,
            func_arg: attribute,
            dot_list: numbers(levels, level => (level > 10 ? 2 : 1)),
            need_list: costs(levels, drill),
            [flat ? "att_fix_list" : "att_per_list"]: numbers(levels, level => step * level),
            icon_id: attribute,
            name,
            des,
        })),
        { ...own, dot_list: numbers(SKILL_LEVELS, level => level + 1), need_list: costs(SKILL_LEVELS, level => drill(3 * level)) },
    ];
}

/** All troops train the same attributes, and their own skill. */
export const army_train = troops.flatMap(({ id, skill_id = 0 }) => linesOf(id, skill_id));
