import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { HellGrowVO } from "../../model/activity/HellGrowVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { ActivityText } from "./ActivityText";

/** A floor of the pass. */
export class HellGrowItem extends AScrollItem<HellGrowVO> {
    declare readonly txtNeed: Label;
    declare readonly txtReward: Label;
    declare readonly btnGet: Button;
    declare readonly imgTip: Image;

    constructor() {
        super("ACTIVITY_HELL_GROW_ITEM");
        this.initBtnTouch([this.btnGet]);
    }

    protected override showData({ baseInfo, isOpen, hasGet }: HellGrowVO): void {
        this.txtNeed.text = Lang.load(ActivityText.PASS_FLOOR, null, baseInfo.open.v);
        this.txtReward.text = Lang.load(ActivityText.PASS_REWARD, null, baseInfo.reward.v);
        this.btnGet.visible = isOpen && !hasGet;
        FilterUtils.gray(this.btnGet, !StoreProxy.instance.store.isHellGrow);
        this.imgTip.visible = !this.btnGet.visible;
        this.imgTip.source = hasGet ? "IMG_TIP_GET_png" : "IMG_TIP_PROCESS_png";
    }
}
