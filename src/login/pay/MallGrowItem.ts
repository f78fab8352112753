import { Lang } from "../../config/Lang";
import { must } from "../../config/row";
import { AScrollItem } from "../../core/panel/AScrollItem";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { AreaProxy } from "../../model/campaign/AreaProxy";
import type { MallGrowVO } from "../../model/pay/MallGrowVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { MallText } from "./MallText";

/** A step of the growth fund. */
export class MallGrowItem extends AScrollItem<MallGrowVO> {
    declare readonly txtNeed: Label;
    declare readonly txtReward: Label;
    declare readonly btnGet: Button;
    declare readonly imgTip: Image;

    constructor() {
        super("MALL_GROW_ITEM");
        this.initBtnTouch([this.btnGet]);
    }

    protected override showData({ baseInfo, isAreaFinish, hasGet }: MallGrowVO): void {
        this.txtNeed.text = Lang.load(
            MallText.GROW_NEEDS,
            null,
            must(AreaProxy.instance.getVO(baseInfo.areaID), "area", baseInfo.areaID).baseInfo.name,
        );
        this.txtReward.text = `×${baseInfo.rewardNum}`;
        this.btnGet.visible = isAreaFinish && !hasGet;
        FilterUtils.gray(this.btnGet, !StoreProxy.instance.store.isGrow);
        this.imgTip.visible = !this.btnGet.visible;
        this.imgTip.source = hasGet ? "IMG_TIP_GET_png" : "IMG_TIP_PROCESS_png";
    }
}
