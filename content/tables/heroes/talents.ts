import type { TalentInforVORow } from "../../../src/config/hero/TalentInforVO";
import { numbers } from "../cells";
import { MAINS } from "../gear";

const COLUMN = 120;
const ROW = 88;

/** A position on the talent tree, in nodes: lessons to the right of the first of each kind, the lord's skills to the left. */
const at = (column: number, row: number): string => `${COLUMN * column}&${ROW * row}`;

const LEVELS = 10;
const SKILL_LEVELS = 5;

interface Lesson {
    attribute: number;
    word: string;
    /** percent a level */
    step: number;
    names: [power: string, agility: string, wit: string];
}

const LESSONS: Lesson[] = [
    { attribute: 4, word: "攻击", step: 1, names: ["力能扛鼎", "手疾眼快", "舌灿莲花"] },
    { attribute: 3, word: "体力", step: 1, names: ["铜皮铁骨", "吃嘛嘛香", "养生有道"] },
    { attribute: 5, word: "物防", step: 2, names: ["皮糙肉厚", "见缝就钻", "书挡胸前"] },
    { attribute: 6, word: "法防", step: 2, names: ["不信鬼神", "符贴背后", "见多识广"] },
];

const PUPILS = ["力将", "敏将", "智将"];

const steps = (first: number, every: number, bonus: number) => ({
    level_list: numbers(LEVELS, level => first + every * (level - 1)),
    dot_list: numbers(LEVELS, () => 1),
    arg_list: numbers(LEVELS, level => bonus * level),
});

/** Each lesson needs the one before it. */
const LESSON_ROWS: TalentInforVORow[] = MAINS.flatMap((_, main) =>
    LESSONS.map(({ attribute, word, step, names }, index) => {
        const id = main * LESSONS.length + index + 1;
        return {
            id,
            func_type: 1,
            func_arg: `${main}&${attribute}`,
            open_list: String(index && id - 1),
            ...steps(10 + 8 * index, 6, step),
            pos: at(2 + index, main),
            name: names[main],
            des: `${PUPILS[main]}上阵，${word}加###0%。`,
        };
    }),
);

/** These talents have no main attribute (3 does not exist); battles look them up by their ids. */
const NOBODY = "3&0";

const FIELD_ROWS: TalentInforVORow[] = [
    { id: 13, name: "镐头磨尖", bonus: 3, des: "挖矿快###0%，矿工少歇一口气。" },
    { id: 14, name: "斧头磨利", bonus: 3, des: "砍树快###0%，树倒得也服气。" },
    { id: 15, name: "士气高涨", bonus: 50, des: "士气上限加###0，多攒一个大招。" },
].map(({ bonus, ...row }, index) => ({
    ...row,
    func_type: 1,
    func_arg: NOBODY,
    open_list: "0",
    ...steps(12 + 6 * index, 7, bonus),
    pos: at(2 + index, 3),
}));

/** The lord's own skills: the talents that unlock them, the level that they need, and their uses in a battle. */
const SKILL_ROWS: TalentInforVORow[] = [
    { skill: 301, open_list: "1", from: 15, uses: 3, pos: at(1, 0) },
    { skill: 302, open_list: "5", from: 20, uses: 2, pos: at(1, 1) },
    { skill: 303, open_list: "9", from: 25, uses: 2, pos: at(1, 2) },
    { skill: 304, open_list: "21&22", from: 35, uses: 2, pos: at(0, 0.5) },
    { skill: 305, open_list: "22&23", from: 45, uses: 1, pos: at(0, 1.5) },
].map(({ skill, from, uses, ...row }) => ({
    ...row,
    id: skill - 280,
    func_type: 2,
    func_arg: `${skill}&${uses}`,
    level_list: numbers(SKILL_LEVELS, level => from + 15 * (level - 1)),
    dot_list: numbers(SKILL_LEVELS, level => level),
}));

export const mansion_talent = [...LESSON_ROWS, ...FIELD_ROWS, ...SKILL_ROWS];
