import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { GrailAttInfo } from "../GrailAttInfo";
import { Lang } from "../Lang";
import { RowText } from "../RowText";

export interface GrailInforVORow extends BaseInforVORow {
    /** Hero level needed. */
    limit_level?: number;
    /** Main attribute a hero must have, 0, 1 or 2; -1 = any. */
    limit_role: number;
    /** Its skill. */
    skill: number;
    /** Skill level of a new grail. */
    skill_start?: number;
    /** Highest skill level. */
    skill_max?: number;
    quality?: number;
    name?: string;
    /** Attributes it may roll: attribute id & percent flag & min & max, joined by "|"; the flag stands second. */
    att_list: string;
}

/** A relic a hero carries: rolled attributes and a skill. */
export class GrailInforVO extends BaseInforVO {
    readonly lvLimit: number;
    readonly attLimit: number;
    readonly skillID: number;
    readonly skill_start_lv: number;
    readonly skill_max_lv: number;
    readonly quality: number;
    readonly name: string;
    readonly attList: GrailAttInfo[];

    constructor(row: GrailInforVORow) {
        super(row);
        this.lvLimit = num(row.limit_level);
        this.attLimit = num(row.limit_role);
        this.skillID = num(row.skill);
        this.skill_start_lv = num(row.skill_start);
        this.skill_max_lv = num(row.skill_max);
        this.quality = num(row.quality);
        this.name = row.name ?? "";
        this.attList = row.att_list.split("|").map(entry => new GrailAttInfo(entry));
    }

    get att_limit_str(): string {
        return this.attLimit < 0 ? Lang.load(RowText.ANY_HERO) : Lang.ATT_NAME[this.attLimit];
    }

    getAttInfo(id: number, per: number): GrailAttInfo | null {
        return this.attList.find(att => att.id === id && att.per === per) ?? null;
    }

    get icon(): string {
        return `GRAIL_ICON${this.id}_png`;
    }

    get iconKuang(): string {
        return `GOOD_COLOR_KUANG${this.quality}_png`;
    }
}
