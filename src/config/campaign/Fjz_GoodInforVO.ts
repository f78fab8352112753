import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { Medicine } from "../ids/Medicine";
import { rollValue } from "../rollValue";

/** The effects whose value keeps two decimals: both critical multipliers. */
const FRACTION_EFFECTS: readonly number[] = [Medicine.BEI_PHY, Medicine.BEI_MAG];

export interface Fjz_GoodInforVORow extends BaseInforVORow {
    /** share in the draw among the open kinds of its label */
    weight: number;
    /** 0 to 5 */
    quality?: number;
    name?: string;
    /** ###0 is the item's value. */
    des?: string;
    /** Drops from this level on; 0 = never. */
    open?: number;
    /**
     * A potion (ids 101 to 199): effect&least&most. Effects: 0 silk slots, 1 attack %, 2 rate of fire, 3 physical crit,
     * 4 physical multiplier, 5 magic crit, 6 magic multiplier, 7 range, 8 heal %. A skill book (201 to 299): skill id.
     */
    arg_list: string;
}

/** A kind of item that fallen enemies leave in the path-defence dungeon. */
export class Fjz_GoodInforVO extends BaseInforVO {
    /** 1 potion, 2 skill book */
    readonly label: number;
    readonly weight: number;
    readonly quality: number;
    readonly name: string;
    readonly des: string;
    readonly openID: number;
    private readonly args: snum[];

    constructor(row: Fjz_GoodInforVORow) {
        super(row);
        this.label = Math.floor(this.id / 100);
        this.weight = num(row.weight);
        this.quality = num(row.quality);
        this.name = row.name ?? "";
        this.des = row.des ?? "";
        this.openID = num(row.open);
        this.args = ArrayUtils.stringToSnumArr(row.arg_list);
    }

    getArg(index: number): number {
        return this.args[index]?.v ?? 0;
    }

    /** What it does: a `Medicine`, or the skill that a book teaches. */
    get effect(): number {
        return this.getArg(0);
    }

    /** A potion's strength, different each time. */
    get randValue(): number {
        const [, least, most] = this.args;
        return rollValue(least.v, most.v, !FRACTION_EFFECTS.includes(this.effect));
    }
}
