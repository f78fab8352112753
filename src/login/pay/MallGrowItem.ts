/*
 * Draws one step of the growth fund: the area to be won, the amount it pays and the state of its
 * claim.
 */
import { Lang } from "../../config/Lang";
import { must } from "../../config/row";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Label } from "../../engine/Label";
import { AreaProxy } from "../../model/campaign/AreaProxy";
import type { MallGrowVO } from "../../model/pay/MallGrowVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { AClaimItem } from "../../ui/items/AClaimItem";
import { MallText } from "./MallText";

/** A step of the growth fund. */
export class MallGrowItem extends AClaimItem<MallGrowVO> {
    declare readonly txtNeed: Label;
    declare readonly txtReward: Label;

    constructor() {
        super("MALL_GROW_ITEM");
    }

    protected override showData({ baseInfo, isAreaFinish, hasGet }: MallGrowVO): void {
        this.txtNeed.text = Lang.load(
            MallText.GROW_NEEDS,
            null,
            must(AreaProxy.instance.getVO(baseInfo.areaID), "area", baseInfo.areaID).baseInfo.name,
        );
        this.txtReward.text = `×${baseInfo.rewardNum}`;
        // The button is grey until the fund is bought, even for an area already won, for
        // MallGrowPanel answers such a touch with a hint. It is set both ways, so the grey goes
        // after the purchase.
        FilterUtils.gray(this.btnGet, !StoreProxy.instance.store.isGrow);
        this.showClaim({ canGet: isAreaFinish, hasGet });
    }
}
