import { num } from "../cells";
import { Lang } from "../Lang";
import { RewardedInforVO, type RewardedInforVORow } from "../RewardedInforVO";
import { RowText } from "../RowText";

export interface CollectInforVORow extends RewardedInforVORow {
    /** Main attribute of the heroes counted: 0, 1 or 2. */
    main?: number;
    /** How many of them the handbook must hold. */
    amount: number;
}

/** A reward for heroes gathered in the handbook. */
export class CollectInforVO extends RewardedInforVO {
    readonly mainAtt: number;
    readonly amount: number;

    constructor(row: CollectInforVORow) {
        super(row);
        this.mainAtt = num(row.main);
        this.amount = num(row.amount);
    }

    get des(): string {
        return Lang.load(RowText.COLLECT_HEROES, null, this.amount, Lang.ATT_NAME[this.mainAtt]);
    }
}
