/*
 * Shows one part of a recipe, which is either a cost with an amount or a grail that is owned or
 * not. The data setter tells the two apart by instanceof, draws the picture and picks the matching
 * kind of tooltip. It ends in refresh, which writes the amount for a cost and a tick or a cross
 * for a grail.
 */
import type { GrailInforVO } from "../../config/goods/GrailInforVO";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { NeedVO } from "../../model/good/NeedVO";
import { GrailProxy } from "../../model/grail/GrailProxy";
import { TipID } from "../tips/TipID";
import { BaseTipItem } from "./BaseTipItem";

/** A part of a recipe: goods or a grail. */
export class NeedMixItem extends BaseTipItem {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtNum: Label;
    declare readonly txtLabel: Label;
    private _data: NeedVO | GrailInforVO | null = null;

    constructor() {
        super("GOOD_ITEM");
        this.cleanItem();
    }

    get data(): NeedVO | GrailInforVO | null {
        return this._data;
    }
    set data(need: NeedVO | GrailInforVO | null) {
        this._data = need;
        this.cleanItem();
        if (!need) return;
        // A NeedVO only refers to the good's info, while a grail's info is the value itself; from
        // here on both are read through the same icon fields.
        const info = need instanceof NeedVO ? need.baseInfo : need;
        // Set along with _tipData, because showTip passes the two on as a pair without checking
        // that they match.
        this._tipID = need instanceof NeedVO ? TipID.GOOD : TipID.GRAIL;
        this._tipData = info;
        this.imgKuang.source = info.iconKuang;
        this.imgIcon.source = info.icon;
        this.imgIcon.visible = true;
        this.txtLabel.visible = false;
        this.refresh();
    }

    /**
     * Asks for the amount or the ownership again, so the text can be brought up to date without
     * assigning data. An empty cell is left alone.
     */
    refresh(): void {
        const { _data: need, txtNum } = this;
        if (!need) return;
        txtNum.visible = true;
        if (need instanceof NeedVO) txtNum.textFlow = need.amountInfor;
        else txtNum.textFlow = GrailProxy.instance.isExist(need.id) ? TxtUtils.setColor("✔", Ink.good) : TxtUtils.setColor("❌", Ink.lack);
    }

    cleanItem(): void {
        this.imgIcon.visible = false;
        this.imgKuang.source = "GOOD_COLOR_KUANG0_png";
        this.txtLabel.visible = true;
        // Without data a tap opens nothing, so _tipID may keep its last value.
        this._tipData = null;
    }
}
