import type { FjzGoodVO } from "./FjzGoodVO";
import { TD_Hero } from "./TD_Hero";

/** What a medicine does to a hero on a stand; his values are recomputed afterwards. */
export function takeMedicine(hero: TD_Hero, { baseInfo, value: { v: value } }: FjzGoodVO): void {
    const { numSilk, vo } = hero;
    switch (baseInfo.getArg(0)) {
        case 0:
            numSilk.setv(Math.min(TD_Hero.MOST_SILKS, numSilk.v + value));
            break;
        case 1:
            vo.perATK.add(value);
            break;
        case 2:
            vo.extraROF.add(value);
            break;
        case 3:
            vo.extraCritPhy.add(value);
            break;
        case 4:
            vo.extraBeiPhy.add(value);
            break;
        case 5:
            vo.extraCritMag.add(value);
            break;
        case 6:
            vo.extraBeiMag.add(value);
            break;
        case 7:
            vo.curRange.add(value);
            break;
        case 8:
            // It may lift him over his full health until the next blow.
            vo.curHP.add(Math.ceil(vo.maxHP.v * value * 0.01));
            break;
    }
}
