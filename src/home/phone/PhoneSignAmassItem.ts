/*
 * Shows one reward for a number of signed days. The index given at construction picks the reward;
 * refresh then fills in everything from the shared sign-in data, so it has to run before the item
 * shows anything and again after a claim.
 */
import { App } from "../../config/ids/App";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { PhoneProxy } from "../../model/phone/PhoneProxy";
import { BaseTipItem } from "../../ui/items/BaseTipItem";

/** What a number of signed days in a month earns. */
export class PhoneSignAmassItem extends BaseTipItem {
    declare readonly imgIcon: Image;
    declare readonly imgKuang: Image;
    declare readonly txtNum: Label;
    declare readonly imgGet: Image;

    constructor(private readonly index: number) {
        super("PHONE_SIGN_AMASS_ITEM");
    }

    refresh(): void {
        const sign = PhoneProxy.instance.getVO(App.SIGN);
        const { baseInfo, amount } = sign.amassReward[this.index];
        // The mark counts rewards taken from the front: at 2, the items 0 and 1 are taken and item
        // 2 is not.
        const taken = this.index < sign.amassMark.v;
        this._tipData = baseInfo;
        this.imgKuang.source = baseInfo.iconKuang;
        this.imgIcon.source = baseInfo.icon;
        this.txtNum.text = `×${amount}`;
        this.imgGet.visible = taken;
        // Grey means not yet earned. A taken reward keeps its colours and carries its mark
        // instead.
        FilterUtils.gray(this, !taken && !sign.canAmassGet(this.index));
    }
}
