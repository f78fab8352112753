import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { GoodProxy } from "../../model/good/GoodProxy";
import { TipID } from "../tips/TipID";
import { BaseTipItem } from "./BaseTipItem";

/** Size of an amount, in small cells as in large ones, as it has to be read on a phone. */
const NUM_SIZE = 14;
/** The width that an amount may take of a cell. */
const ROOM = 74;

/** The cell of a good: its picture in the frame of its quality. */
export class BaseGoodItem extends BaseTipItem {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtNum: Label;
    declare readonly txtLabel: Label;
    info!: GoodInforVO | null;

    constructor(removeLabel = true) {
        super("GOOD_ITEM");
        this.cleanItem();
        if (removeLabel) this.txtLabel.removeFromParent();
    }

    showInfo(good: GoodInforVO | number): void {
        const info = typeof good === "number" ? GoodProxy.instance.getInfo(good) : good;
        this.info = this._tipData = info;
        if (!info) return;
        this._tipID = info.isEquip ? TipID.EQUIP : TipID.GOOD;
        this.imgKuang.source = info.iconKuang;
        this.imgIcon.source = info.icon;
        this.imgIcon.visible = true;
    }

    /** Makes the cell smaller, but not its amount. */
    shrinkTo(scale: number): void {
        this.scale.set(scale);
        this.txtNum.resize(null, null);
    }

    /** Styled text. */
    showNum(text: string): void {
        const { txtNum, scale } = this;
        txtNum.visible = true;
        txtNum.textFlow = text;
        if (scale.x >= 1) return;
        txtNum.size = NUM_SIZE;
        txtNum.size = Math.floor(NUM_SIZE * Math.max(1, Math.min(1 / scale.x, ROOM / txtNum.textWidth)));
    }

    cleanItem(): void {
        this.txtNum.visible = this.imgIcon.visible = false;
        this.imgKuang.source = "GOOD_COLOR_KUANG0_png";
        this.info = this._tipData = null;
    }
}
