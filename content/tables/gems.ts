/**
 * Lists the gems and computes their ids. The order of GEMS matters, as other tables take the
 * position for the slot. Both defences share this one array, so a change to it affects both.
 */
const DEFENCE = [14, 23, 36, 54, 79, 113, 158, 214, 281, 360];
const CHANCE = [1.5, 2, 2.6, 3.2, 3.8, 4.4, 5, 5.6, 6.3, 7];

/** One kind for each slot, with its values from grade 1 to 10. */
export const GEMS = [
    { attribute: 4, name: "赤玉", place: "武器", gives: "攻击", values: [6, 10, 16, 24, 35, 50, 70, 95, 125, 160] },
    { attribute: 3, name: "翠玉", place: "铠甲", gives: "体力", values: [72, 120, 192, 288, 420, 600, 840, 1140, 1500, 1920] },
    { attribute: 5, name: "黄玉", place: "头盔", gives: "物防", values: DEFENCE },
    { attribute: 10, name: "金晶", place: "护手", gives: "暴击", values: CHANCE },
    { attribute: 6, name: "蓝玉", place: "腰带", gives: "法防", values: DEFENCE },
    { attribute: 7, name: "月石", place: "战靴", gives: "闪避", values: [0.2, 0.3, 0.5, 0.7, 0.9, 1.1, 1.3, 1.5, 1.8, 2] },
    { attribute: 11, name: "紫晶", place: "玉佩", gives: "法术暴击", values: CHANCE },
];

/**
 * Attribute 4 has 2040 to 2049 for grades 1 to 10. Each attribute has room for just ten grades: an
 * eleventh would get the id of grade 1 of the next attribute.
 */
export const gem = (attribute: number, grade: number): number => 2000 + 10 * attribute + grade - 1;

/** Every kind of some grades. */
export const gemsOf = (...grades: number[]): number[] => grades.flatMap(grade => GEMS.map(({ attribute }) => gem(attribute, grade)));
