/*
 * Derives the stats, the workshop recipe and the refining options of every piece of gear from the
 * suits. The suits are flattened into PIECES once, and the three tables map over it, so their rows
 * share ids and order. Values follow from gearPower and a share per attribute, so a change to that
 * formula shifts both the stats and the refining ranges.
 */
import type { EquipInforVORow } from "../../../src/config/goods/EquipInforVO";
import type { EquipMakeInforVORow } from "../../../src/config/goods/EquipMakeInforVO";
import type { EquipRefineInforVORow } from "../../../src/config/goods/EquipRefineInforVO";
import { Good } from "../../../src/config/ids/Good";
import { byLevel, goods } from "../cells";
import { gearPower, TIERS } from "../gear";
import { gearMaterial } from "../goodIds";
import { SUITS } from "../suits";

/** What each slot gives: an attribute, worth a multiple of the gear's power. */
const GIVES = [
    { attribute: 4, share: 2 },
    { attribute: 3, share: 30 },
    { attribute: 5, share: 9 },
    { attribute: 4, share: 1 },
    { attribute: 6, share: 9 },
    { attribute: 3, share: 18 },
    { attribute: 4, share: 1 },
];

const PIECES = SUITS.flatMap(({ tier, main, level, pieces }) => pieces.map(piece => ({ ...piece, tier, main, level })));

/**
 * Both ends become whole numbers, so this suits only values well above 1.
 */
const between = (value: number, least: number, most: number): string => `${Math.round(value * least)}&${Math.round(value * most)}`;

/**
 * After the attribute come five ranges, one for each quality that a piece can have; the quality of
 * the tier is a separate thing. A weapon of slot 0 at level 1 would get "10&13" first, from 11.52
 * give or take a tenth, and "16&19" last.
 */
export const equip: EquipInforVORow[] = PIECES.map(({ id, name, slot, tier, main, level }) => {
    const { attribute, share } = GIVES[slot];
    return {
        id,
        name,
        quality: TIERS[tier].quality,
        star: tier,
        body: slot,
        limit_level: level,
        limit_att: main,
        att_num: 1,
        att_list: [attribute, ...byLevel(5, quality => between(share * gearPower(level, quality), 0.9, 1.1))].join("|"),
        sell: 50 + 20 * level,
        gain: `${TIERS[tier].place}大关卡、工坊`,
    };
});

/**
 * Needs the part for the slot and the one for the main attribute. Tier 2, slot 3 and main 1 take
 * 1223 and 1228, six of each, and 5 scrap.
 */
export const equip_make: EquipMakeInforVORow[] = PIECES.map(({ id, slot, tier, main, level }) => ({
    id,
    need_list: goods("GOLD", 200 * (level + 9), gearMaterial(tier, slot), 6, gearMaterial(tier, 7 + main), 6, "SCRAP", 3 + tier),
}));

/** The whetstones: the cost of an attempt, and the chances of one, two and three attributes. */
const WHETSTONES = [
    [Good.ROUGH_WHET, 1, 0, 80, 20],
    [Good.FINE_WHET, 1, 5, 40, 50, 10],
    [Good.SKY_WHET, 1, 20, 10, 50, 40],
]
    .map(option => option.join("&"))
    .join(";");

/**
 * Power is taken at quality 1 and the slot is ignored, so all pieces of one level refine within
 * the same ranges.
 */
export const equip_refine: EquipRefineInforVORow[] = PIECES.map(({ id, level }) => {
    const power = gearPower(level, 1);
    const flat = [
        [4, 0.5],
        [3, 6],
        [5, 1.2],
        [6, 1.2],
    ].map(([attribute, share]) => `${attribute}&${between(power * share, 0.5, 1)}`);
    // These three do not grow with the level and are written out, since `between` would round
    // 0.1&0.6 to 0&1.
    return { id, att_list: [...flat, "10&0.8&2", "11&0.8&2", "7&0.1&0.6"].join("|"), need: WHETSTONES };
});
