/*
 * Draws a selectable cell for a good and its effect. The constructor fills the parts that stay the
 * same, then clears the selection and writes the owned amount. After that the cell changes through
 * two members: isChoose switches the marker and the label's colour together, and refresh reads the
 * amount again. A subclass decides which label carries the effect.
 */
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { setTouch } from "../../engine/Touch";
import { GoodProxy } from "../../model/good/GoodProxy";

/** A good that gives experience or affection: the amount owned, its effect, and whether it is selected. */
export abstract class AFoodItem extends LayoutEUI {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtNum: Label;
    private readonly marker = new MovieClip(AssetDict.getAni("SEQ_KUANG_SELECT"));

    constructor(
        skin: string,
        readonly data: GoodInforVO,
        effect: string,
        marker: { x: number; y: number; scale: number },
    ) {
        super(skin);
        setTouch(this, "self");
        this.imgKuang.source = data.iconKuang;
        this.imgIcon.source = data.icon;
        this.effectLabel().text = effect;
        this.marker.position.copyFrom(marker);
        this.marker.scale.set(marker.scale);
        this.addChild(this.marker);
        // Goes through the setter, so the marker and the label's colour start in agreement.
        this.isChoose = false;
        this.refresh();
    }

    /**
     * Called from the constructor, before a subclass has initialised its own fields, so an
     * implementation may rely only on parts that come from the skin.
     */
    protected abstract effectLabel(): Label;

    /**
     * Asks GoodProxy on each read and keeps no copy; the text in the cell follows only when
     * refresh is called.
     */
    get amount(): number {
        return GoodProxy.instance.getNum(this.data.id);
    }

    get isChoose(): boolean {
        // The marker's visibility is itself the state of selection, so it must not be switched for
        // other reasons.
        return this.marker.visible;
    }
    set isChoose(on: boolean) {
        MethodUtils.mcVisible(this.marker, on);
        this.effectLabel().textColor = on ? Ink.good : Ink.plain;
    }

    refresh(): void {
        const { amount } = this;
        this.txtNum.text = `×${amount}`;
        this.txtNum.textColor = amount > 0 ? Ink.plain : Ink.bad;
    }
}
