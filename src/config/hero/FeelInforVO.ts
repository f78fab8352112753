import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { num } from "../cells";
import { FeelAttData } from "./FeelAttData";

const BATTLE_BONUS = 1;

export interface FeelInforVORow {
    npc_id: number;
    /** affection that reaches it */
    need_feel: number;
    /**
     * 1 a battle bonus; 4 to 7, 9 to 11, 15 and 16 an amount or a switch of the NPC's service; 13 more goods in the shop;
     * 14 more recipes.
     */
    func_type: number;
    /** Type 1: unit kind (see FeelAttData)&attribute&value&percent flag; 13 shop_pack, 14 combine ids; else the amount. */
    func_arg: string;
    des?: string;
}

/** A perk that an NPC's affection brings. */
export class FeelInforVO {
    readonly npcID: number;
    readonly needFeel: number;
    readonly funcType: number;
    readonly funcArg: snum[];
    readonly des: string;
    readonly attData: FeelAttData | null;

    constructor(row: FeelInforVORow) {
        this.npcID = num(row.npc_id);
        this.needFeel = num(row.need_feel);
        this.funcType = num(row.func_type);
        this.funcArg = ArrayUtils.stringToSnumArr(row.func_arg);
        this.des = row.des ?? "";
        this.attData = this.funcType === BATTLE_BONUS ? new FeelAttData(row.func_arg) : null;
    }
}
