/*
 * Shows the contents of the first purchase gift and whichever of three parts fits the player: a
 * note, the claim button or the way to the mall. The rewards are drawn once in the constructor, as
 * they do not depend on the player; refresh sets the rest.
 */
import { ConfigGame } from "../../config/ConfigGame";
import { Counter } from "../../config/ids/Counter";
import { Reward } from "../../config/ids/Reward";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { RewardGroup } from "../../ui/items/RewardGroup";

/** The hero who comes with the first purchase, and what he brings. */
export class PayFirstUI extends LayoutEUI {
    declare readonly btnGet: Button;
    declare readonly btnMall: Button;
    declare readonly btnClose: Image;
    declare readonly groupTip: Box;

    constructor() {
        super("PAY_FIRST_UI");
        // The group receives this view as its parent and is not changed afterwards, so no
        // reference is kept.
        new RewardGroup(3, 506, 262, 92, 1, false, this).show(ConfigGame.instance.getReward(Reward.FIRST_PAY_GIFT));
        this.initDisplayTouch([this.btnClose]);
        this.initBtnTouch([this.btnGet, this.btnMall]);
    }

    refresh(): void {
        const taken = MarkProxy.instance.isFinish(Counter.FIRST_PAY_GIFT);
        const hasPaid = StoreProxy.instance.store.curPay.v > 0;
        // Exactly one of the three is visible. With nothing paid and the gift not taken it is the
        // mall button, with 6 paid it is the claim button, and once the gift is taken it is the
        // note, whatever was paid.
        this.groupTip.visible = taken;
        this.btnGet.visible = !taken && hasPaid;
        this.btnMall.visible = !taken && !hasPaid;
    }
}
