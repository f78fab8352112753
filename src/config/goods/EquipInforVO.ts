import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { AttUtils } from "../../model/hero/AttUtils";
import { CommonText } from "../CommonText";
import { num } from "../cells";
import { Lang } from "../Lang";
import { RandAttData } from "../RandAttData";
import { RowText } from "../RowText";
import { GoodInforVO, type GoodInforVORow } from "./GoodInforVO";

export interface EquipInforVORow extends GoodInforVORow {
    /** Star grade, for the filters of bulk resolving. */
    star?: number;
    /** Slot it fits. */
    body: number;
    /** Hero level needed to wear it, lord level needed to craft it. */
    limit_level?: number;
    /** Main attribute a hero must have: 0, 1 or 2. */
    limit_att?: number;
    /** The most attributes a piece may roll. */
    att_num?: number;
    /** Lines joined by ";": attribute id | min&max for a piece of quality 1 | ... | min&max for quality 5. */
    att_list: string;
}

/** A kind of equipment, from which single pieces are rolled. */
export class EquipInforVO extends GoodInforVO {
    readonly star: number;
    readonly body: number;
    readonly limitLevel: number;
    readonly limitAtt: number;
    readonly attNum: number;
    /** For each attribute its ranges by quality, from 1. */
    readonly list: RandAttData[][];
    private rangeDes: string | null = null;

    constructor(row: EquipInforVORow) {
        super({ ...row, label: 5 });
        this.star = num(row.star);
        this.body = num(row.body);
        this.limitLevel = num(row.limit_level);
        this.limitAtt = num(row.limit_att);
        this.attNum = num(row.att_num);
        this.list = row.att_list.split(";").map(line => {
            const [id, ...ranges] = line.split("|");
            return ranges.map(range => new RandAttData(`${id}&${range}`));
        });
    }

    override get icon(): string {
        return `${this.id}_png`;
    }

    get iconBG(): string {
        return `HERO_COLOR_BG${this.quality}_png`;
    }

    get extraStr(): string {
        return `${Lang.load(CommonText.NEEDS_ATTRIBUTE, null, Lang.ATT_NAME[this.limitAtt])}\n${Lang.load(RowText.EQUIP_LEVEL, null, this.limitLevel)}`;
    }

    override get des(): string {
        this.rangeDes ??= this.ownDes ?? this.describeRanges();
        return this.rangeDes;
    }

    private describeRanges(): string {
        const most = this.attNum < this.list.length ? Lang.load(RowText.RANDOM_MOST, null, this.attNum) : "";
        const lines = this.list.map(ranges => {
            const lowest = ranges[0];
            const highest = ranges[ranges.length - 1];
            return `${AttUtils.format(lowest.id, lowest.min, "：", false)}~${AttUtils.format(highest.id, highest.max, "", false, false)}`;
        });
        return `${TxtUtils.setColor(Lang.load(RowText.RANDOM_ATTRIBUTES) + most, Ink.blue)}\n${TxtUtils.setColor(lines.join("\n"), Ink.plain)}`;
    }
}
