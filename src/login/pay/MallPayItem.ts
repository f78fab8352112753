/*
 * Draws one top-up with its icon, reward and price, and sends selectItem when it is touched.
 * Whether the reward is doubled hangs on one counter shared by all top-ups.
 */
import { Counter } from "../../config/ids/Counter";
import type { IndentInforVO } from "../../config/pay/IndentInforVO";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MarkProxy } from "../../model/mark/MarkProxy";

/** Id of the first top-up product. */
const FIRST_TOP_UP = 5;

/** A top-up; a touch anywhere buys it. */
export class MallPayItem extends AScrollItem<IndentInforVO> {
    declare readonly groupAll: Box;
    declare readonly imgIcon: Image;
    declare readonly txtReward: Label;
    declare readonly txtExtra: Label;
    declare readonly txtPrice: Label;

    constructor() {
        super("MALL_PAY_ITEM", true);
        this.initDisplayTouch([this.groupAll]);
    }

    protected override showData({ id, price, rewardArr }: IndentInforVO): void {
        const doubled = !MarkProxy.instance.isFinish(Counter.DOUBLED_TOP_UPS);
        // Icons count from 1: id 5 gives MALL_PAY_ICON1_png, id 7 gives MALL_PAY_ICON3_png.
        this.imgIcon.source = `MALL_PAY_ICON${id - FIRST_TOP_UP + 1}_png`;
        // The first reward must exist, as nothing checks for it. An amount of 60 reads 120 while
        // doubling is open.
        this.txtReward.text = String(rewardArr![0].amount * (doubled ? 2 : 1));
        this.txtExtra.visible = doubled;
        this.txtPrice.text = `￥${price}`;
    }

    protected override onDown(): void {
        this.raise("selectItem");
    }
}
