/*
 * Builds the usable items and talents of a battle from what the player packed, steps their skills
 * each update and destroys them at the end. The packed choice is a list of ids in PackProxy, which
 * is resolved here against the goods owned and the talents learned.
 */
import { once, single } from "../../engine/single";
import { GoodProxy } from "../../model/good/GoodProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { PackProxy } from "../../model/option/PackProxy";
import { ConstRole } from "../ConstRole";
import { PackGoodData } from "./PackGoodData";
import { PackTalentData } from "./PackTalentData";

/** What the lord took into the battle: items and talents, ready to use. */
export class PackManager {
    static get instance(): PackManager {
        return single(PackManager);
    }

    goods: PackGoodData[] = [];
    talents: PackTalentData[] = [];

    constructor() {
        once(PackManager);
    }

    initilize(withGoods: boolean, withTalents: boolean): void {
        // A list whose flag is false is left as it was, so it is only empty if `clean` ran before.
        if (withGoods) this.initGood();
        if (withTalents) this.initTalent();
    }

    initGood(): void {
        const owned = PackProxy.instance.good.map(id => GoodProxy.instance.getVO(id));
        // Packed ids for which GoodProxy has no item are dropped.
        this.goods = owned.filter(good => good !== null).map(good => new PackGoodData(good));
    }

    initTalent(): void {
        const { talent } = LordProxy.instance.vo;
        // Level 0 means not learned, so such a talent gets no button even when packed.
        const learned = PackProxy.instance.talent.map(id => talent.getVO(id)).filter(vo => vo !== null && vo.level.v > 0);
        this.talents = learned.map(vo => new PackTalentData(vo!, ConstRole.CAMP_FRIEND));
    }

    update(): void {
        for (const { skill } of this.goods) skill.update();
        for (const { skill } of this.talents) skill.update();
    }

    clean(): void {
        PackProxy.instance.refreshGood();
        for (const { skill } of [...this.goods, ...this.talents]) skill.destroy();
        this.goods = [];
        this.talents = [];
    }
}
