/*
 * Joins a bond's row to its active mark; having all its heroes doesn't set the mark.
 */
import type { KarmaInforVO } from "../../config/hero/KarmaInforVO";
import { snum } from "../../core/snum";
import { HeroProxy } from "../hero/HeroProxy";

/** A bond between heroes. */
export class KarmaVO {
    /** 1 when active. */
    readonly status = new snum();

    constructor(readonly baseInfo: KarmaInforVO) {}

    get isActive(): boolean {
        return this.status.v >= 1;
    }

    /**
     * Asks about the player's heroes, even for a rival's bond.
     */
    get hasAllHero(): boolean {
        return this.baseInfo.heroList.every(hero => HeroProxy.instance.isExist(hero.id));
    }
}
