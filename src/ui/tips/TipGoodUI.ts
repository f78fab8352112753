/*
 * Fills a tooltip with a good's face, its description, the amount that the player owns and its
 * source. showGood gets the whole view for the face, and the rest is written here.
 */
import { CommonText } from "../../config/CommonText";
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import { GoodProxy } from "../../model/good/GoodProxy";
import { showGood } from "../faces";
import { UiText } from "../UiText";
import { fitHeight } from "./fitHeight";

export class TipGoodUI extends LayoutEUI {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtInfor: Label;
    declare readonly txtNum: Label;
    declare readonly txtGain: Label;

    constructor() {
        super("TIP_GOOD_UI");
        setTouch(this, "none");
    }

    initilize(good: GoodInforVO): void {
        showGood(this, good);
        // A missing description becomes an empty text; fitHeight adds no gap after a text of
        // height 0.
        this.txtInfor.textFlow = good.des ?? "";
        // Read once per call, so the number does not follow later changes by itself.
        this.txtNum.text = Lang.load(CommonText.OWNED, null, GoodProxy.instance.getNum(good.id));
        this.txtGain.text = Lang.load(UiText.GAINED_FROM, null, good.gain);
        fitHeight(this, this.txtInfor, this.txtGain);
    }
}
