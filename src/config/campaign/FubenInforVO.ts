import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import type { Feature } from "../ids/Feature";

export interface FubenInforVORow extends BaseInforVORow {
    /** The unlock that opens it; 0 = open from the start. */
    open_id?: number;
    /** x&y on the dungeon map */
    pos: string;
    /**
     * By dungeon: 6 enemy stat records joined by ";"; 9 waves joined by ";", each carts&hit points per lord level&physical
     * reduction&magic reduction&speed; 10 and 11 prices joined by "&".
     */
    extra_arg?: string;
    name?: string;
    /** "<br>" breaks the line. */
    des?: string;
    /**
     * Numbers joined by "&", by dungeon: 1 refreshes a day&price; 2 entries&drop rows for 0-3, 4-5, 6-7, 8-9 and 10 right
     * answers; 3 moves&drop rows of chest 1, chest 2, battle and treasure&the boss's factors on hit points, attack, physical
     * and magic defence; 4 energy a battle&wood and ore of a hero on a stand&wood and ore of his next level; 6 and 9 entries&
     * free entries&price&drop row, 6 also &battle rating to sweep; 7 and 12 entries&free entries&price; 8 entries&the four
     * factors&least and most tokens won; 10 resets a day; 11 entries&free entries&drop row.
     */
    arg_list?: string;
}

/** A dungeon of the sea. */
export class FubenInforVO extends BaseInforVO {
    readonly openID: Feature;
    readonly posArr: number[];
    readonly extraArg: string;
    readonly name: string;
    readonly des: string;
    private readonly args: snum[];

    constructor(row: FubenInforVORow) {
        super(row);
        this.openID = num(row.open_id) as Feature;
        this.posArr = ArrayUtils.stringToNumArr(row.pos);
        this.extraArg = row.extra_arg ?? "";
        this.name = row.name ?? "";
        this.des = (row.des ?? "").replaceAll("<br>", "\n");
        this.args = row.arg_list ? ArrayUtils.stringToSnumArr(row.arg_list) : [];
    }

    getArg(index: number): number {
        return this.args[index]?.v ?? 0;
    }

    get iconBG(): string {
        return `FUBEN_PREVIEW${this.id}_png`;
    }
}
