/*
 * Applies one medicine to a hero, chosen by its effect. The value is added as it is to slots,
 * bonuses and range, but taken as a percentage of the maximum for health. An effect without a case
 * changes nothing.
 */
import { Medicine } from "../../config/ids/Medicine";
import type { FjzGoodVO } from "./FjzGoodVO";
import { TD_Hero } from "./TD_Hero";

/** What a medicine does to a hero on a stand; his values are recomputed afterwards. */
export function takeMedicine(hero: TD_Hero, { baseInfo, value: { v: value } }: FjzGoodVO): void {
    const { numSilk, vo } = hero;
    switch (baseInfo.effect) {
        case Medicine.SILK_SLOTS:
            // Capped at the most slots there can be: 4 slots and a value of 2 give 5, not 6.
            numSilk.setv(Math.min(TD_Hero.MOST_SILKS, numSilk.v + value));
            break;
        case Medicine.ATTACK:
            vo.perATK.add(value);
            break;
        case Medicine.ROF:
            vo.extraROF.add(value);
            break;
        case Medicine.CRIT_PHY:
            vo.extraCritPhy.add(value);
            break;
        case Medicine.BEI_PHY:
            vo.extraBeiPhy.add(value);
            break;
        case Medicine.CRIT_MAG:
            vo.extraCritMag.add(value);
            break;
        case Medicine.BEI_MAG:
            vo.extraBeiMag.add(value);
            break;
        case Medicine.RANGE:
            vo.curRange.add(value);
            break;
        // The share is rounded up: with a maximum of 230 and a value of 15 it is 34.5, so 35 HP
        // are added.
        case Medicine.HEALTH:
            // May exceed the maximum until the next hit.
            vo.curHP.add(Math.ceil(vo.maxHP.v * value * 0.01));
            break;
    }
}
