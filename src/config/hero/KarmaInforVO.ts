/*
 * Parses a bond's heroes and bonuses from its row, and derives the token costs and display texts
 * from them. The constructor reads this row alone; hero and role rows are looked up when a cost or
 * name is first asked for. Costs are then kept, while names are built anew on each call.
 */
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { NeedVO } from "../../model/good/NeedVO";
import { AttUtils } from "../../model/hero/AttUtils";
import { HeroProxy } from "../../model/hero/HeroProxy";
import type { AttData } from "../AttData";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { ParseUtils } from "../ParseUtils";
import { row } from "../row";
import { KarmaHeroData } from "./KarmaHeroData";

export interface KarmaInforVORow extends BaseInforVORow {
    name: string;
    /** Bonus of every hero of the bond: attribute&value&percent flag, joined by "|". */
    att: string;
    /** The heroes: hero id&tokens that unlocking takes, joined by "|". */
    hero_list: string;
}

/** A bond between heroes. */
export class KarmaInforVO extends BaseInforVO {
    readonly name: string;
    readonly attList: AttData[];
    readonly heroList: KarmaHeroData[];
    private needs: NeedVO[] | null = null;

    /**
     * The parameter hides the imported `row` lookup in here, so other tables can't be reached by
     * that name.
     */
    constructor(row: KarmaInforVORow) {
        super(row);
        this.name = row.name ?? "";
        this.attList = ParseUtils.newAttData(row.att);
        this.heroList = row.hero_list.split("|").map(record => new KarmaHeroData(record));
    }

    hasHero(heroID: number): boolean {
        return this.heroList.some(hero => hero.id === heroID);
    }

    /** Each hero's own tokens. */
    get needArr(): NeedVO[] {
        // Only the good's id comes from the hero's own token; the amount is the bond's. The array
        // is built once and shared by all callers, so changing it changes the cost for everyone.
        this.needs ??= this.heroList.map(hero => new NeedVO(row("hero", hero.id).token.id, hero.needNum));
        return this.needs;
    }

    /** The heroes' names; coloured, they tell whom the lord has. */
    concatRoleName(colored = false): string {
        return this.heroList
            .map(({ id }) => {
                const name = row("role", id).name;
                // Ownership is asked on each call, so the colours follow the heroes held at that
                // moment.
                return colored ? TxtUtils.setColor(name, HeroProxy.instance.isExist(id) ? Ink.good : Ink.lack) : name;
            })
            .join("◈");
    }

    get des(): string {
        const bonuses = this.attList.map(att => AttUtils.format(att.id, att.num.v, "+", att.isPer));
        return `${this.name}：${this.concatRoleName()}\n${bonuses.join("，")}`;
    }
}
