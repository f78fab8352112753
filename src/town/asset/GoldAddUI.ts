/*
 * Shows the remaining uses and the price of the gold purchase and switches the controls for a
 * round. The panel calls refresh when it opens and after a round, and brackets the round itself
 * with setStartEnabled. Both this class and the panel read the same markVO, so the displayed count
 * and the check at the start agree.
 */
import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { GoodProxy } from "../../model/good/GoodProxy";
import { goldPrice } from "../../model/lord/refill";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { AssetText } from "./AssetText";

export class GoldAddUI extends LayoutEUI {
    declare readonly btnBox: Image;
    declare readonly btnClose: Image;
    declare readonly btnStart: Button;
    declare readonly txtTip: Label;
    declare readonly txtNeed: Label;

    readonly markVO = MarkProxy.instance.row(Counter.GOLD_PURCHASES);

    constructor() {
        super("GOLD_ADD_UI");
        this.initBtnTouch([this.btnStart]);
        this.initDisplayTouch([this.btnBox, this.btnClose]);
    }

    /** Switches the start and close buttons, which are disabled while the box is shaken. */
    setStartEnabled(on: boolean): void {
        // The start button disappears completely, while the close button stays in place and is
        // only switched.
        this.btnStart.visible = on;
        MethodUtils.imgEnabled(this.btnClose, on);
    }

    refresh(): void {
        const { markVO } = this;
        const price = goldPrice();
        // Owning exactly the price counts as enough, which matches the panel's test: it refuses
        // only when the price is greater than the ingots held.
        const enough = GoodProxy.instance.getNum(Good.INGOT) >= price;
        this.txtTip.textFlow = Lang.load(AssetText.SHAKES_LEFT, markVO.isFinish ? Ink.accent : Ink.good, markVO.leftNum);
        this.txtNeed.textFlow = Lang.load(AssetText.SHAKE_PRICE, enough ? Ink.good : Ink.lack, price);
        // Only greys the button. A tap on it still has to reach the panel, which answers with the
        // message that no uses are left.
        FilterUtils.gray(this.btnStart, markVO.isFinish);
    }
}
