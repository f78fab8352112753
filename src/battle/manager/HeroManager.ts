/*
 * Keeps one status entry for each hero of the player's lord during a battle. The list is rebuilt
 * at the start from LordProxy, and other code reads and changes the entries' status while the
 * fight runs. After a defeat those same status values decide who loses loyalty.
 */
import { DefineData } from "../../config/DefineData";
import { Lang } from "../../config/Lang";
import { Ink } from "../../engine/inks";
import { once, single } from "../../engine/single";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { TopTextEffect } from "../../ui/effects/TopTextEffect";
import { BattleText } from "../BattleText";
import { BattleHeroStatus } from "../role/BattleHeroStatus";

/** The player's heroes and how they stand in the running battle. */
export class HeroManager {
    static get instance(): HeroManager {
        return single(HeroManager);
    }

    /** Disloyal heroes may stay away. */
    open_refuse = true;
    readonly list: BattleHeroStatus[] = [];

    constructor() {
        once(HeroManager);
    }

    initilize(refuse = true): void {
        this.open_refuse = refuse;
        this.clean();
        // A hero who refuses starts with status 3, the others with 0. With `refuse` false,
        // checkRefuse is not even asked.
        for (const hero of LordProxy.instance.vo.hero.list)
            this.list.push(new BattleHeroStatus(hero, refuse && HeroProxy.instance.checkRefuse(hero) ? 3 : 0));
        // Highest sortIndex first.
        this.list.sort((a, b) => b.vo.sortIndex - a.vo.sortIndex);
    }

    /** A defeat costs all who fought some of their loyalty. */
    handleLose(): void {
        const loss = DefineData.DEFAULT_LOYAL.v;
        // Only status 1 and 2 pay; heroes still at 0 and those who refused, at 3, keep their
        // loyalty.
        const fought = this.list.filter(({ status }) => status.v === 1 || status.v === 2);
        for (const { vo } of fought) HeroProxy.instance.changeLoyal(vo.curLoyal, -loss);
        if (fought.length) TopTextEffect.instance.create(Lang.load(BattleText.TEAM_LOYALTY_LOST, null, loss), Ink.lack, null);
    }

    getData(roleID: number): BattleHeroStatus | null {
        return this.list.find(({ vo }) => vo.roleInfo.id === roleID) ?? null;
    }

    get hasFree(): boolean {
        // Refusing heroes do not count here, as their 3 is above 0.
        return this.list.some(({ status }) => status.v <= 0);
    }

    clean(): void {
        this.list.length = 0;
    }
}
