/*
 * Draws one entry of the unlock list. The constructor puts the reward in place and registers the
 * button once, while showData sets the texts and the visible parts anew for whatever entry it is
 * given. Taking the present is not done here: UnlockPanel answers to the name btnGet.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { UnlockVO } from "../../model/unlock/UnlockVO";
import { RewardItem } from "../../ui/items/RewardItem";

/** A feature and the present for opening it. */
export class UnlockItem extends AScrollItem<UnlockVO> {
    declare readonly txtName: Label;
    declare readonly txtDes: Label;
    declare readonly groupUnlock: Box;
    declare readonly txtLock: Label;
    declare readonly imgLock: Image;
    declare readonly imgGet: Image;
    declare readonly btnGet: Button;
    private readonly reward = new RewardItem();

    constructor() {
        super("UNLOCK_ITEM");
        this.reward.position.set(50, 132);
        // Taking the index of imgGet pushes that image one place up, so the mark is drawn over the
        // reward and not hidden by it.
        this.addChildAt(this.reward, this.getChildIndex(this.imgGet));
        this.initBtnTouch([this.btnGet]);
    }

    protected override showData({ baseInfo, isOpen, hasGet, canGet }: UnlockVO): void {
        this.reward.data = baseInfo.rewardVO;
        this.txtName.text = baseInfo.name;
        this.txtDes.text = baseInfo.des;
        this.groupUnlock.visible = this.imgLock.visible = !isOpen;
        this.txtLock.text = Lang.load(CommonText.OPENS_AFTER_FLOOR, null, baseInfo.openID);
        // The mark needs both flags, so an entry that is still locked shows the lock without it.
        this.imgGet.visible = isOpen && hasGet;
        this.btnGet.visible = canGet;
    }
}
