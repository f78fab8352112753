import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { Lang } from "../Lang";
import { RowText } from "../RowText";
import { row } from "../row";

export interface CollectInforVORow extends BaseInforVORow {
    /** Main attribute of the heroes counted: 0, 1 or 2. */
    main?: number;
    /** How many of them the handbook must hold. */
    amount: number;
    /** Reward row. */
    reward: number;
}

/** A reward for heroes gathered in the handbook. */
export class CollectInforVO extends BaseInforVO {
    readonly mainAtt: number;
    readonly amount: number;
    private readonly rewardID: number;

    constructor(row: CollectInforVORow) {
        super(row);
        this.mainAtt = num(row.main);
        this.amount = num(row.amount);
        this.rewardID = num(row.reward);
    }

    get rewardArr(): RewardVO[] {
        return row("reward", this.rewardID).list;
    }

    get des(): string {
        return Lang.load(RowText.COLLECT_HEROES, null, this.amount, Lang.ATT_NAME[this.mainAtt]);
    }
}
