import { RangeData } from "../../core/RangeData";
import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import type { DropInforVO } from "../goods/DropInforVO";
import { row } from "../row";

export interface BirdInforVORow extends BaseInforVORow {
    name?: string;
    des?: string;
    /** Ranges of a new bird, each min & max: hit points, attack, defence, */
    hp: string;
    attack: string;
    def: string;
    /** dodge and crit in percent, */
    miss: string;
    crit: string;
    /** crit multiplier and seconds between attacks. */
    bei: string;
    rof: string;
    /** Growth of quality 0 to 5, joined by ";": min & max, whole. */
    grow_list: string;
    /** How much bird food level 1 & 2 ... takes to the next; the top level is one more than there are entries. */
    need_list: string;
    /** Drops of a cooked bird of quality 0 & ... & 5. */
    drop: string;
    /** Clip "SEQ_BIRD_CRIT<id>". */
    crit_id: string;
}

/** A kind of fighting bird. */
export class BirdInforVO extends BaseInforVO {
    readonly name: string;
    readonly des: string;
    readonly hp: RangeData;
    readonly attack: RangeData;
    readonly defense: RangeData;
    readonly miss: RangeData;
    readonly crit: RangeData;
    readonly bei: RangeData;
    readonly rof: RangeData;
    readonly growArr: RangeData[];
    readonly needArr: snum[];
    readonly dropArr: snum[];
    readonly critID: string;

    constructor(row: BirdInforVORow) {
        super(row);
        this.name = row.name ?? "";
        this.des = row.des ?? "";
        this.hp = new RangeData(row.hp);
        this.attack = new RangeData(row.attack);
        this.defense = new RangeData(row.def);
        this.miss = new RangeData(row.miss);
        this.crit = new RangeData(row.crit);
        this.bei = new RangeData(row.bei);
        this.rof = new RangeData(row.rof);
        this.growArr = row.grow_list.split(";").map(range => new RangeData(range));
        this.needArr = ArrayUtils.stringToSnumArr(row.need_list);
        this.dropArr = ArrayUtils.stringToSnumArr(row.drop);
        this.critID = row.crit_id ?? "";
    }

    get maxLevel(): number {
        return this.needArr.length + 1;
    }

    get icon(): string {
        return `BIRD_ICON${this.id}_png`;
    }

    getDropInfo(quality: number): DropInforVO {
        return row("drop", this.dropArr[quality].v);
    }
}
