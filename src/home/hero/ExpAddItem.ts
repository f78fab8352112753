import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { Lang } from "../../config/Lang";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { setTouch } from "../../engine/Touch";
import { GoodProxy } from "../../model/good/GoodProxy";

/** A good that gives experience, to be chosen. */
export class ExpAddItem extends LayoutEUI {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtExp: Label;
    declare readonly txtNum: Label;
    private readonly marker = new MovieClip(AssetDict.getAni("SEQ_KUANG_SELECT"));

    constructor(readonly data: GoodInforVO) {
        super("EXP_ADD_ITEM");
        setTouch(this, "self");
        this.imgKuang.source = data.iconKuang;
        this.imgIcon.source = data.icon;
        this.txtExp.text = Lang.load(187, null, data.getArg(0));
        this.marker.position.set(9, -1);
        this.marker.scale.set(0.9);
        this.addChild(this.marker);
        this.isChoose = false;
        this.refresh();
    }

    get amount(): number {
        return GoodProxy.instance.getNum(this.data.id);
    }

    get isChoose(): boolean {
        return this.marker.visible;
    }
    set isChoose(on: boolean) {
        MethodUtils.mcVisible(this.marker, on);
        this.txtExp.textColor = on ? 0x99ff00 : 0xffffff;
    }

    /** Gives one, and more as long as there are any and they are wanted; returns how many. */
    feed(eater: { addExp(amount: number): unknown }, wantsMore: () => boolean): number {
        let used = 0;
        do {
            GoodProxy.instance.useItem(this.data.id, 1, false);
            eater.addExp(this.data.getArg(0));
            used++;
        } while (this.amount > 0 && wantsMore());
        return used;
    }

    refresh(): void {
        const { amount } = this;
        this.txtNum.text = `×${amount}`;
        this.txtNum.textColor = amount <= 0 ? 0xff0000 : 0xffffff;
    }
}
