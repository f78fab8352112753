import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { NeedVO } from "../../model/good/NeedVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { DefineData } from "../DefineData";
import { ParseUtils } from "../ParseUtils";

/** The id is also the hero's role id. */
export interface HeroInforVORow extends BaseInforVORow {
    skill_id: number;
    /** Role and army id of the troops. */
    army_id: number;
    /** 0 to 2 */
    rare?: number;
    /** The good that raises loyalty. */
    give_need: number;
    /**
     * 17 numbers: hit points&attack&physical defence&magic defence&dodge&physical&magic critical multiplier&physical&magic
     * critical chance&physical&magic reduction&speed&rate of fire&policy&loyalty when hired&mana&army size.
     */
    att_list: string;
    /** Strength by star, from 0, joined by "&"; so are agility and wisdom. */
    pow_list: string;
    agi_list: string;
    wit_list: string;
    /** What each next star costs, from star 0: groups joined by ";" of good id&amount joined by "|". */
    star_list: string;
    /** The hero's token good&how many hire the hero. */
    token: string;
}

/** What a hero has beyond any other unit. */
export class HeroInforVO extends BaseInforVO {
    readonly skillID: number;
    readonly armyID: number;
    readonly rare: number;
    readonly giveID: number;
    readonly attArr: snum[];
    readonly powArr: snum[];
    readonly agiArr: snum[];
    readonly witArr: snum[];
    readonly starNeeds: NeedVO[][];
    readonly token: NeedVO;

    constructor(row: HeroInforVORow) {
        super(row);
        this.skillID = num(row.skill_id);
        this.armyID = num(row.army_id);
        this.rare = num(row.rare);
        this.giveID = num(row.give_need);
        this.attArr = ArrayUtils.stringToSnumArr(row.att_list);
        this.powArr = ArrayUtils.stringToSnumArr(row.pow_list);
        this.agiArr = ArrayUtils.stringToSnumArr(row.agi_list);
        this.witArr = ArrayUtils.stringToSnumArr(row.wit_list);
        this.starNeeds = ParseUtils.new2DNeed(row.star_list);
        this.token = ParseUtils.newOneNeed(row.token);
    }

    getAtt(index: number): number {
        return this.attArr[index]?.v ?? 0;
    }

    /** Policy: what he adds to the tax of a town that he governs. */
    get policy(): number {
        return this.getAtt(13);
    }

    /** His loyalty when he is hired. */
    get loyalty(): number {
        return this.getAtt(14);
    }

    get mana(): number {
        return this.getAtt(15);
    }

    /** Soldiers who follow him. */
    get armyNum(): number {
        return this.getAtt(16);
    }

    get maxStar(): number {
        return DefineData.HERO_MAX_STAR[this.rare].v;
    }

    get colorIndex(): number {
        return this.rare + 3;
    }

    get iconBG(): string {
        return `HERO_COLOR_BG${this.colorIndex}_png`;
    }

    get iconKuang(): string {
        return `GOOD_COLOR_KUANG${this.colorIndex}_png`;
    }
}
