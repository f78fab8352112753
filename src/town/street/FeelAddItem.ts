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

/** A present that NPCs like. */
export class FeelAddItem extends LayoutEUI {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtAdd: Label;
    declare readonly txtNum: Label;
    private readonly marker = new MovieClip(AssetDict.getAni("SEQ_KUANG_SELECT"));

    constructor(readonly info: GoodInforVO) {
        super("FEEL_ADD_ITEM");
        setTouch(this, "self");
        this.imgKuang.source = info.iconKuang;
        this.imgIcon.source = info.icon;
        this.txtAdd.text = Lang.load(318, null, info.getArg(0));
        this.marker.position.set(8, 0);
        this.addChild(this.marker);
        this.selected = false;
        this.refresh();
    }

    get amount(): number {
        return GoodProxy.instance.getNum(this.info.id);
    }

    refresh(): void {
        this.txtNum.text = `×${this.amount}`;
        this.txtNum.textColor = this.amount ? 0xffffff : 0xff0000;
    }

    set selected(on: boolean) {
        MethodUtils.mcVisible(this.marker, on);
        this.txtAdd.textColor = on ? 0x99ff00 : 0xffffff;
    }
}
