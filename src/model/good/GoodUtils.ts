/*
 * Builds stacks and equipment from their config rows, rolls quality and attributes for new
 * equipment, and checks and pays the cost of a single good. Quality is settled first, since it
 * decides both how many attributes are drawn and which range each one uses. Loading the module
 * also installs the GoodOwner callbacks, which let GoodVO ask about the lord and his heroes.
 */
import { AttData } from "../../config/AttData";
import type { EquipInforVO } from "../../config/goods/EquipInforVO";
import type { Good } from "../../config/ids/Good";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { EquipProxy } from "../equip/EquipProxy";
import { EquipVO } from "../equip/EquipVO";
import { HeroProxy } from "../hero/HeroProxy";
import { LordProxy } from "../lord/LordProxy";
import { Notice } from "../notify";
import { GoodProxy } from "./GoodProxy";
import { GoodOwner, GoodVO } from "./GoodVO";

/** Creates goods and equipment with rolled attributes, and pays single costs. */
export class GoodUtils {
    static newGood(id: Good): GoodVO | null {
        const row = GoodProxy.instance.getInfo(id);
        // Equipment rows are refused, which keeps pieces of equipment out of the bag of stacks.
        return row && !row.isEquip ? new GoodVO(row) : null;
    }

    static newEquip(id: Good): EquipVO | null {
        const row = EquipProxy.instance.getInfo(id);
        return row ? new EquipVO(row) : null;
    }

    static createEquip(row: EquipInforVO, quality = -1): EquipVO {
        const equip = new EquipVO(row);
        // A negative quality, the default, asks for a roll.
        equip.quality = quality >= 0 ? quality : GoodUtils.countEquipQuality();
        // Drawing from a copy keeps the row's own list intact for the next piece.
        const pools = [...row.list];
        const count = Math.min(pools.length, row.attNum, GoodUtils.countEquipAttNum(equip.quality));
        for (let i = 0; i < count; i++) {
            // A pool holds one range per quality, with quality 1 at index 0.
            const range = ArrayUtils.randomOne(pools, true)[equip.quality - 1];
            equip.baseArr.push(new AttData([range.id, range.randValue]));
        }
        return equip;
    }

    static countEquipQuality(): number {
        const roll = MathUtils.randomIntWithMax(1, 100);
        // Each limit passed adds one: a roll of 30 gives quality 1, 80 passes two limits and gives
        // 3, 96 passes all four and gives 5.
        return 1 + [30, 75, 85, 95].filter(limit => roll > limit).length;
    }

    static countEquipAttNum(quality: number): number {
        if (quality <= 1) return 1;
        if (quality <= 3) return MathUtils.randomIntWithMax(1, 2);
        return MathUtils.checkOdds(85) ? 2 : 3;
    }

    /** Pays with goods; false when they are short, after a message. */
    static checkUse(id: Good, amount: number): boolean {
        // The test has to come first, as useItem takes the amount without checking it.
        if (GoodUtils.isLack(id, amount)) {
            Notice.lackText(id, amount);
            return false;
        }
        GoodProxy.instance.useItem(id, amount, true);
        return true;
    }

    static isLack(id: Good, amount: number): boolean {
        return GoodProxy.instance.getNum(id) < amount;
    }
}

// Until these assignments run, GoodVO works with its defaults: level 1 and no token that can
// recruit.
GoodOwner.level = () => LordProxy.instance.vo.level.v;
GoodOwner.canEmploy = token => {
    const hero = HeroProxy.instance.getInfoByToken(token.baseInfo.id);
    return !!hero && !HeroProxy.instance.isExist(hero.id) && token.amount.v >= hero.token.amount;
};
