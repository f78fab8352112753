/*
 * Joins a fixed equipment row with the values that belong to one piece: quality, lock, base
 * attributes and refinements. The two attribute lists are stored as text in the record and feed
 * both the score and the descriptions. A saved piece is first constructed from its row and then
 * filled through loadData, which takes everything but the id from the record.
 */
import type { AttData } from "../../config/AttData";
import type { EquipInforVO } from "../../config/goods/EquipInforVO";
import { Lang } from "../../config/Lang";
import { ParseUtils } from "../../config/ParseUtils";
import { ConstData } from "../../core/ConstData";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { GoodVO } from "../good/GoodVO";
import { AttUtils } from "../hero/AttUtils";
import type { HeroBodyVO } from "../hero/HeroBodyVO";
import { ModelText } from "../ModelText";
import { EquipProxy } from "./EquipProxy";

/** A saved piece: row id, quality, base attributes, refine attributes, lock. */
export type EquipRecord = [id: number, quality: number, base: string, refine: string, lock: number];

/** One piece of equipment with its own rolled values. */
export class EquipVO extends GoodVO {
    /**
     * Only narrows the type of the inherited field. Without declare, this could become a field of
     * its own that resets the value set by the base constructor.
     */
    declare readonly baseInfo: EquipInforVO;
    readonly baseArr: AttData[] = [];
    readonly refineArr: AttData[] = [];
    private _score = 0;

    constructor(readonly equipInfo: EquipInforVO) {
        super(equipInfo);
    }

    /** The score of the base attributes, without refinements. */
    get score(): number {
        // A positive sum is kept for good, so baseArr has to be filled before the first read. Each
        // attribute is rounded up by itself: two that come to 10.5 each give 22, not 21.
        if (this._score <= 0)
            this._score = this.baseArr.reduce((sum, att) => sum + Math.ceil(att.num.v * ConstData.EQUIP_ATT_SCORE[att.id]), 0);
        return this._score;
    }

    /** Whether the slot's hero may wear it there. */
    isBodyRight(slot: HeroBodyVO): boolean {
        const { limitAtt, limitLevel, body } = this.equipInfo;
        // The main attribute and the body part have to match exactly, while a hero level equal to
        // the limit is enough.
        return limitAtt === slot.owner.roleInfo.mainAtt && limitLevel <= slot.owner.level.v && body === slot.baseInfo.id;
    }

    get suitID(): number {
        return EquipProxy.instance.getSuitByEquip(this.equipInfo.id)?.id ?? 0;
    }

    override get iconKuang(): string {
        return `GOOD_COLOR_KUANG${this.quality}_png`;
    }

    get refineStr(): string {
        return this.refineArr.length ? attLines(this.refineArr) : Lang.load(ModelText.NOT_REFINED);
    }

    get baseStr(): string {
        return attLines(this.baseArr);
    }

    override get attDes(): string {
        const base = `${TxtUtils.setColor(Lang.load(ModelText.BASE_ATTRIBUTES), Ink.blue)}\n${this.baseStr}`;
        return this.refineArr.length
            ? `${base}\n${TxtUtils.setColor(Lang.load(ModelText.REFINED_ATTRIBUTES), Ink.blue)}\n${this.refineStr}`
            : base;
    }

    override get extraStr(): string {
        return this.equipInfo.extraStr;
    }

    override get saveData(): EquipRecord {
        // The order has to match EquipRecord and the destructuring in loadData; EquipProxy relies
        // on the id being first.
        return [this.equipInfo.id, this.quality, this.saveAtt(this.baseArr), this.saveAtt(this.refineArr), this.lock];
    }

    override set loadData(record: EquipRecord) {
        const [, quality, base, refine, lock] = record;
        this.quality = quality;
        this.loadAtt(base, this.baseArr);
        if (refine) this.loadAtt(refine, this.refineArr);
        // A record without a lock value loads as 0.
        this.lock = lock || 0;
    }

    saveAtt(list: readonly AttData[]): string {
        // Two attributes are written like 1&120|4&35, and an empty list as an empty text, which
        // loadAtt turns back into an empty list.
        return list.map(att => `${att.id}&${att.num.v}`).join("|");
    }

    loadAtt(text: string, list: AttData[]): void {
        // Empties the same array instead of replacing it, so references held elsewhere stay valid.
        list.length = 0;
        if (text) list.push(...ParseUtils.newAttData(text));
    }
}

function attLines(list: readonly AttData[]): string {
    return list.map(att => AttUtils.format(att.id, att.num.v, "+")).join("\n");
}
