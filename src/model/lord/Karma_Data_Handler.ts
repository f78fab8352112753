/*
 * Keeps a lord's bonds and gives the bonuses of the active ones to the heroes they name. Whether
 * the lord still has the other heroes of a bond isn't checked here.
 */
import { ConfigGame } from "../../config/ConfigGame";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { AttUtils } from "../hero/AttUtils";
import type { HeroGameVO } from "../hero/HeroGameVO";
import { KarmaVO } from "./KarmaVO";

/** A lord's bonds between heroes. */
export class Karma_Data_Handler {
    readonly list: KarmaVO[] = ConfigGame.instance.dict.hero_karma.map(row => new KarmaVO(row));

    addAtt(hero: HeroGameVO): void {
        for (const karma of this.list) {
            if (!karma.isActive || !karma.baseInfo.hasHero(hero.roleInfo.id)) continue;
            for (const att of karma.baseInfo.attList) AttUtils.addAtt(hero, att.id, att.num.v, att.isPer);
        }
    }

    getVO(id: number): KarmaVO | null {
        return this.list.find(karma => karma.baseInfo.id === id) ?? null;
    }

    get saveData(): string | null {
        // Only active ids are written, such as 3&7, since a bond has no further state.
        const active = this.list.filter(karma => karma.isActive).map(karma => karma.baseInfo.id);
        return active.length ? active.join("&") : null;
    }

    set loadData(text: string | null | undefined) {
        // Marks the listed bonds and resets none, so it expects a new lord.
        for (const id of text ? ArrayUtils.stringToNumArr(text) : []) this.getVO(id)?.status.setv(1);
    }
}
