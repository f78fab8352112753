/*
 * Turns a suit's row into piece ids and bonuses, then tells how far a set of body slots completes
 * it. The number of matching slots drives the rest: `collectAtt` is handed a count and picks the
 * bonuses in force, while `getAttStr` counts for itself to colour its lines.
 */
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { AttUtils } from "../../model/hero/AttUtils";
import type { HeroBodyVO } from "../../model/hero/HeroBodyVO";
import type { AttData } from "../AttData";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { Lang } from "../Lang";
import { ParseUtils } from "../ParseUtils";
import { RowText } from "../RowText";

/**
 * Pairs by position with `attList`; a fourth bonus would be compared with undefined and never
 * apply.
 */
const WORN = [5, 6, 7];

export interface SuitInforVORow extends BaseInforVORow {
    name?: string;
    /** Equipment ids joined by "&", one for each slot. */
    equip_list: string;
    /** Bonuses for 5, 6 and 7 worn pieces: attribute id & value & percent flag, joined by "|". */
    att_list: string;
}

/** Pieces of equipment that give more when worn together. */
export class SuitInforVO extends BaseInforVO {
    readonly name: string;
    readonly idList: number[];
    private readonly attList: AttData[];

    constructor(row: SuitInforVORow) {
        super(row);
        this.name = row.name ?? "";
        this.idList = ArrayUtils.stringToNumArr(row.equip_list);
        this.attList = ParseUtils.newAttData(row.att_list);
    }

    hasEquip(id: number): boolean {
        return this.idList.includes(id);
    }

    /**
     * Counts slots, not distinct ids: an empty slot is skipped, and the same id in two slots
     * counts twice.
     */
    checkNumInBody(slots: HeroBodyVO[]): number {
        return slots.filter(slot => slot.equip && this.hasEquip(slot.equip.baseInfo.id)).length;
    }

    /**
     * Lower bonuses stay in force: a count of 6 passes 5 and 6 but not 7, so it returns the first
     * two.
     */
    collectAtt(count: number): AttData[] {
        return this.attList.filter((_, i) => count >= WORN[i]);
    }

    getAttStr(slots: HeroBodyVO[]): string {
        const count = this.checkNumInBody(slots);
        const labels = Lang.load(RowText.SUIT_PIECES).split("&");
        return this.attList
            .map((att, i) => {
                const text = `${labels[i]}${AttUtils.format(att.id, att.num.v, "+", att.isPer)}`;
                return TxtUtils.setColor(text, count >= WORN[i] ? Ink.good : Ink.quiet);
            })
            .join("\n");
    }
}
