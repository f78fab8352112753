import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { ParseUtils } from "../ParseUtils";

const LIMITED_PACK = 5;

export interface IndentInforVORow extends BaseInforVORow {
    /** 1 month card, 2 permanent card, 3 growth fund, 59 hell growth pass; a party pack has its product's id. */
    id: number;
    /**
     * 1 month card, 2 permanent card, 3 growth fund, 4 top-up, 5 limited pack, 10 new player's pack, 11 time box, 12 party pack,
     * 13 hell growth pass.
     */
    label: number;
    /** In the currency of payment. */
    price: number;
    name?: string;
    /** good id & amount, joined by "|"; besides what its kind does. */
    reward?: string;
    /** Kind 5: renewed each 1 day, 2 week, 3 month & purchases allowed; kind 11: minutes on offer. */
    param?: string;
}

/** A product sold for money. */
export class IndentInforVO extends BaseInforVO {
    readonly label: number;
    readonly price: number;
    readonly name: string;
    readonly rewardArr: RewardVO[] | null;
    private readonly params: number[];

    constructor(row: IndentInforVORow) {
        super(row);
        this.label = row.label;
        this.price = row.price;
        this.name = row.name ?? "";
        this.rewardArr = row.reward ? ParseUtils.newGroupReward(row.reward) : null;
        this.params = row.param ? ArrayUtils.stringToNumArr(row.param) : [];
    }

    getParam(index: number): number {
        return this.params[index];
    }

    get limitNum(): number {
        return this.label === LIMITED_PACK ? this.getParam(1) : 1;
    }
}
