/*
 * Shows the gift of one day with its taken and locked marks. The row receives just the day's
 * counter and works out the day from the counter's place in the shared list, which then leads to
 * the reward and the lock.
 */
import { App } from "../../config/ids/App";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { snum } from "../../core/snum";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { PhoneProxy } from "../../model/phone/PhoneProxy";
import { RewardItem } from "../../ui/items/RewardItem";

/** The gift of one of the first seven days. */
export class PhoneSevenItem extends LayoutEUI {
    declare readonly txtDay: Label;
    declare readonly imgGet: Image;
    declare readonly imgLock: Image;
    declare readonly group: Box;
    /**
     * A plain field: setting it changes nothing on the screen.
     */
    selected = false;
    private readonly reward = new RewardItem();
    private gift!: snum;

    constructor() {
        super("PHONE_SEVEN_ITEM");
        this.reward.position.set(12, 48);
        this.group.addChild(this.reward);
    }

    get data(): snum {
        return this.gift;
    }
    set data(gift: snum) {
        this.gift = gift;
        const seven = PhoneProxy.instance.getVO(App.SEVEN_DAYS);
        // The lookup goes by identity, so data must be the very object held in the list, not a
        // copy with the same value. Its index serves as the day number.
        const day = seven.list.indexOf(gift);
        // With dayNum at 2, day 2 is open and day 3 is locked.
        const locked = day > seven.dayNum.v;
        this.txtDay.text = String(day);
        // Rewards are counted from 0 and days from 1, so day 3 takes rewardArr[2].
        this.reward.data = seven.rewardArr[day - 1];
        this.imgGet.visible = gift.v > 0;
        this.imgLock.visible = locked;
        FilterUtils.gray(this.group, locked);
    }
}
