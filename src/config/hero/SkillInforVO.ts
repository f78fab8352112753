import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Ink } from "../../engine/inks";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { Harm } from "../ids/Harm";
import { Lang } from "../Lang";
import { RowText } from "../RowText";
import { HurtParam } from "./HurtParam";
import { SkillRange } from "./SkillRange";

export interface SkillInforVORow extends BaseInforVORow {
    /**
     * When it acts: 0 released, 1 on creation, 2 before an attack lands, 3 after it, 4 before damage is taken, 5 after it,
     * 6 on death, 7 on a dodge, 8 before a buff is added.
     */
    during?: number;
    mana?: number;
    /** seconds */
    cooldown?: number;
    /** Width of the ellipse on the ground, in pixels. */
    range?: number;
    /** A `SkillRange`. */
    range_type?: number;
    /** A `SkillRelease`. */
    release?: number;
    /** Levels joined by ";", the numbers of each joined by "&". */
    param_list: string;
    /** Unit types it may strike, joined by "&". */
    unit?: string;
    /**
     * Damage: 0 physical, 1 magic or 2 none, for skills that do enemies other harm&cannot be dodged&ignores defence&place of
     * the damage % among the level's numbers.
     */
    hurt_list?: string;
    name: string;
    /** "<br>" breaks the line; ###0, ###1, ... are the level's numbers. */
    des: string;
}

/** A skill of a hero, troop, lord, grail, pet or battle item. */
export class SkillInforVO extends BaseInforVO {
    /** The values of `label`. */
    static readonly HERO = 1;
    static readonly TROOP = 2;
    static readonly LORD = 3;
    static readonly GRAIL = 4;
    static readonly PACK = 5;
    static readonly PET = 9;

    readonly label: number;
    readonly during: number;
    readonly mana: number;
    readonly cd: number;
    readonly range: number;
    readonly rangeType: number;
    readonly release: number;
    readonly paramArr: snum[][];
    readonly units: snum[] | null;
    readonly hurtParam: HurtParam | null;
    readonly name: string;
    readonly des: string;
    private facts: string | null = null;

    constructor(row: SkillInforVORow) {
        super(row);
        this.label = Math.floor(this.id / 100);
        this.during = num(row.during);
        this.mana = num(row.mana);
        this.cd = num(row.cooldown);
        this.range = num(row.range);
        this.rangeType = num(row.range_type);
        this.release = num(row.release);
        this.paramArr = row.param_list.split(";").map(level => ArrayUtils.stringToSnumArr(level));
        this.units = row.unit ? ArrayUtils.stringToSnumArr(row.unit) : null;
        this.hurtParam = row.hurt_list ? new HurtParam(row.hurt_list) : null;
        this.name = row.name ?? "";
        this.des = row.des.replaceAll("<br>", "\n");
    }

    get maxLevel(): number {
        return this.paramArr.length;
    }

    get icon(): string {
        return `SKILL_ICON${this.id}_png`;
    }

    /** The numbers of a level; below the first it is the first, beyond the last the last. */
    getParam(level: number, plain: true): number[];
    getParam(level: number, plain?: false): snum[];
    getParam(level: number, plain = false): number[] | snum[] {
        const cells = ArrayUtils.loadValue(Math.max(0, level - 1), this.paramArr);
        return plain ? ArrayUtils.snumToNumArr(cells) : [...cells];
    }

    replaceDes(level: number, color: Ink | null = null): string {
        return TxtUtils.replace(this.des, color, this.getParam(level, true));
    }

    /** Cost, cooldown, range, targets and damage, as the skill's tip lists them. */
    get extraDes(): string {
        this.facts ??= this.newFacts().join("\n");
        return this.facts;
    }

    private newFacts(): string[] {
        const facts: string[] = [];
        if (this.mana > 0 && this.label !== SkillInforVO.LORD) facts.push(Lang.load(RowText.MORALE, null, this.mana));
        facts.push(Lang.load(RowText.COOLDOWN, null, this.cd), Lang.load(RowText.RANGE) + this.rangeStr);
        if (this.units) facts.push(Lang.load(RowText.TARGET) + this.targetStr);
        if (this.hurtParam) facts.push(Lang.load(RowText.HURT) + this.hurtStr);
        return facts;
    }

    get rangeStr(): string {
        const name = Lang.RANGE_TYPE[this.rangeType];
        return this.rangeType === SkillRange.TARGET || this.rangeType === SkillRange.ALL
            ? name
            : `${Lang.load(RowText.WIDTH, null, this.range)}（${name}）`;
    }

    get targetStr(): string {
        return (this.units ?? []).map(type => Lang.UNIT_NAME[type.v]).join("、");
    }

    get hurtStr(): string {
        const hurt = this.hurtParam;
        if (!hurt) return "";
        const traits = [Lang.HURT_TYPE[hurt.type]];
        if (hurt.noDef)
            traits.push(Lang.load(hurt.type === Harm.PHYSICAL ? RowText.IGNORES_PHYSICAL_DEFENCE : RowText.IGNORES_MAGIC_DEFENCE));
        if (hurt.noMiss) traits.push(Lang.load(RowText.CANNOT_MISS));
        return traits.join("◆");
    }
}
