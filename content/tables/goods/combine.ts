/*
 * Collects the workshop's recipes, each naming the good it makes and what it takes. Fixed recipes
 * are written out, while those for gear boxes and gems are computed from the tiers and the gem
 * list. Each group gets its label in one place, and `combine` joins them all.
 */
import type { CombineInforVORow } from "../../../src/config/goods/CombineInforVO";
import { Good } from "../../../src/config/ids/Good";
import { byLevel, goods } from "../cells";
import { TIERS } from "../gear";
import { GEMS, gem } from "../gems";
import { gearBox, gearMaterial, MAIN_PARTS } from "../goodIds";

const CHESTS = 1;
const STONES = 2;

/**
 * Only these recipes carry a lock; in the others the field is absent.
 */
const LOCKED: CombineInforVORow[] = [
    { id: Good.TOKENS_0, need_list: goods("HERO_SOUL", 20, "GOLD", 10000) },
    { id: Good.TOKENS_1, need_list: goods("HERO_SOUL", 45, "GOLD", 30000) },
    { id: Good.TOKENS_2, need_list: goods("HERO_SOUL", 80, "GOLD", 80000) },
].map(row => ({ ...row, label: CHESTS, lock: 1 }));

/**
 * Opening a box turns the locked good into another one, 1557 to 1559, which holds the contents.
 * Keys build on each other: a gold key made from nothing takes 36 scrap and 32000 gold in all, as
 * it needs two silver and thus four copper keys.
 */
const BOXES: CombineInforVORow[] = [
    { id: 1557, need_list: goods("WOOD_BOX", 1, "COPPER_KEY", 1) },
    { id: 1558, need_list: goods("IRON_BOX", 1, "SILVER_KEY", 1) },
    { id: 1559, need_list: goods("GOLD_BOX", 1, "GOLD_KEY", 1) },
    { id: Good.COPPER_KEY, need_list: goods("SCRAP", 3, "GOLD", 1000) },
    { id: Good.SILVER_KEY, need_list: goods("SCRAP", 6, "COPPER_KEY", 2, "GOLD", 4000) },
    { id: Good.GOLD_KEY, need_list: goods("SCRAP", 12, "SILVER_KEY", 2, "GOLD", 20000) },
].map(row => ({ ...row, label: CHESTS }));

/** Daily uses of gold. */
const ORDERS: CombineInforVORow[] = [
    { id: Good.TRAIN_ORDER, need_list: goods("GOLD", 5000, "GRAIN", 10) },
    { id: Good.MANUSCRIPT, need_list: goods("GOLD", 20000, "GRAIN", 20) },
    { id: Good.DARK_IRON, need_list: goods("GOLD", 10000, "GRAIN", 10) },
    { id: Good.SOCKET_JADE, need_list: goods("GOLD", 80000, "GRAIN", 80) },
].map(row => ({ ...row, label: CHESTS }));

/** Towns send more grain than the other recipes take; heroes want it as what they like. */
const GIFTS: CombineInforVORow[] = [
    Good.WINE,
    Good.WAR_BOOK,
    Good.SHEET_MUSIC,
    Good.SWORD,
    Good.HORSE,
    Good.PAINTING,
    Good.SNACK,
    Good.JEWEL,
].map(id => ({ id, label: CHESTS, need_list: goods("GRAIN", 100) }));

/** Exchanges common parts of the treasure map for rare ones. */
const MAPS: CombineInforVORow[] = [
    { id: Good.MAP_WEST, need_list: goods("MAP_SOUTH", 3, "GOLD", 2000) },
    { id: Good.MAP_MIDDLE, need_list: goods("MAP_EAST", 2, "MAP_SOUTH", 2, "GOLD", 2000) },
].map(row => ({ ...row, label: CHESTS }));

/**
 * Tier 0 makes box 1530 from four each of 1207, 1208 and 1209 and 1000 gold.
 */
const GEAR: CombineInforVORow[] = TIERS.map((_, tier) => ({
    id: gearBox(tier),
    label: CHESTS,
    need_list: goods("GOLD", 1000 * (tier + 1), ...MAIN_PARTS.flatMap(part => [gearMaterial(tier, part), 4])),
}));

/**
 * One less than the ten grades, as the last step makes grade 10 from grade 9. A tenth step would
 * yield the id of another attribute's gem. Gold doubles from 600 to 153600.
 */
const GRADES = 9;

/** Three of a grade and some gold make the next. */
const GEM_STEPS = GEMS.flatMap(({ attribute }) =>
    byLevel(GRADES, grade => ({
        id: gem(attribute, grade + 1),
        label: STONES,
        need_list: goods(gem(attribute, grade), 3, "GOLD", 300 * 2 ** grade),
    })),
);

/**
 * The lists are private to this module, so a new group takes effect only once it is spread here.
 */
export const combine = [...ORDERS, ...BOXES, ...MAPS, ...GEAR, ...GIFTS, ...LOCKED, ...GEM_STEPS];
