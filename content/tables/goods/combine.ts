import type { CombineInforVORow } from "../../../src/config/goods/CombineInforVO";
import { byLevel, goods } from "../cells";
import { TIERS } from "../gear";
import { GEMS, gem } from "../gems";
import { GOODS, gearBox, gearMaterial, MAIN_PARTS } from "../goodIds";

const CHESTS = 1;
const STONES = 2;

const LOCKED: CombineInforVORow[] = [
    { id: GOODS.tokens0, need_list: goods("heroSoul", 20, "gold", 10000) },
    { id: GOODS.tokens1, need_list: goods("heroSoul", 45, "gold", 30000) },
    { id: GOODS.tokens2, need_list: goods("heroSoul", 80, "gold", 80000) },
].map(row => ({ ...row, label: CHESTS, lock: 1 }));

const BOXES: CombineInforVORow[] = [
    { id: 1557, need_list: goods("woodBox", 1, "copperKey", 1) },
    { id: 1558, need_list: goods("ironBox", 1, "silverKey", 1) },
    { id: 1559, need_list: goods("goldBox", 1, "goldKey", 1) },
    { id: GOODS.copperKey, need_list: goods("scrap", 3, "gold", 1000) },
    { id: GOODS.silverKey, need_list: goods("scrap", 6, "copperKey", 2, "gold", 4000) },
    { id: GOODS.goldKey, need_list: goods("scrap", 12, "silverKey", 2, "gold", 20000) },
].map(row => ({ ...row, label: CHESTS }));

/** What gold is good for every day. */
const ORDERS: CombineInforVORow[] = [
    { id: GOODS.trainOrder, need_list: goods("gold", 5000, "grain", 10) },
    { id: GOODS.manuscript, need_list: goods("gold", 20000, "grain", 20) },
].map(row => ({ ...row, label: CHESTS }));

const GEAR: CombineInforVORow[] = TIERS.map((_, tier) => ({
    id: gearBox(tier),
    label: CHESTS,
    need_list: goods("gold", 1000 * (tier + 1), ...MAIN_PARTS.flatMap(part => [gearMaterial(tier, part), 4])),
}));

const GRADES = 9;

/** Three of a grade and some gold make the next. */
const GEM_STEPS = GEMS.flatMap(({ attribute }) =>
    byLevel(GRADES, grade => ({
        id: gem(attribute, grade + 1),
        label: STONES,
        need_list: goods(gem(attribute, grade), 3, "gold", 300 * 2 ** grade),
    })),
);

export const combine = [...ORDERS, ...BOXES, ...GEAR, ...LOCKED, ...GEM_STEPS];
