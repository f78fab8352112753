import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import type { ArgData } from "../ArgData";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { flag, num } from "../cells";
import { ParseUtils } from "../ParseUtils";
import { row } from "../row";
import { HellLayoutData } from "./HellLayoutData";

export interface HellInforVORow extends BaseInforVORow {
    /** dialogue before the battle */
    dialog?: number;
    /** BATTLE_BG number */
    bg: number;
    /** 1 = can be played; the last row is closed. */
    open?: number;
    /** lord experience&hero experience */
    exp_list?: string;
    reward: number;
    /** Enemy stat records (see ArgData) joined by ";". */
    att_list?: string;
    /** The formation: place 0 to 8&role id&amount, joined by ";". */
    layout_list?: string;
}

/** A floor of the tower of hell. */
export class HellInforVO extends BaseInforVO {
    readonly dialogID: number;
    readonly bgID: number;
    readonly isOpen: boolean;
    readonly expList: snum[] | null;
    readonly layoutList: HellLayoutData[] | null;
    private readonly reward: number;
    private readonly enemies: ArgData[];

    constructor(row: HellInforVORow) {
        super(row);
        this.dialogID = num(row.dialog);
        this.bgID = num(row.bg);
        this.isOpen = flag(row.open);
        this.expList = row.exp_list ? ArrayUtils.stringToSnumArr(row.exp_list) : null;
        this.layoutList = row.layout_list ? row.layout_list.split(";").map(record => new HellLayoutData(record)) : null;
        this.reward = num(row.reward);
        this.enemies = row.att_list ? ParseUtils.newArg(row.att_list) : [];
    }

    get rewardList(): RewardVO[] {
        return row("reward", this.reward).list;
    }

    getArg(roleID: number): ArgData | null {
        return this.enemies.find(enemy => enemy.id === roleID) ?? null;
    }
}
