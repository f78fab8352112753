/*
 * Lays out the result screen: title, vassal news, tip, and a group that DivineResultPanel fills
 * with lots. The texts stay hidden until the panel calls setExtraVisible(true), so they do not
 * reveal the outcome early.
 */
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { TextID } from "../../core/texts";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { Tween } from "../../engine/Tween";

export class DivineResultUI extends LayoutEUI {
    declare readonly txtTitle: Label;
    declare readonly groupTitle: Box;
    declare readonly txtTip: Label;
    declare readonly txtVassals: Label;
    declare readonly group: Box;
    declare readonly imgSigns: Image;

    constructor() {
        super("DIVINE_RESULT_UI");
        this.eventMode = "none";
        // Turns the signs without end, one round a minute.
        Tween.get(this.imgSigns, { loop: true }).to({ angle: 360 }, 60_000);
    }

    initilize(title: TextID, vassals: string): void {
        this.setExtraVisible(false);
        // The view is used again for the next divination, so the lots of the last one must go
        // first.
        MethodUtils.removeAllChildren(this.group);
        this.txtTitle.textFlow = Lang.load(title);
        this.txtVassals.textFlow = vassals;
    }

    setExtraVisible(on: boolean): void {
        this.groupTitle.visible = this.txtVassals.visible = this.txtTip.visible = on;
    }

    override destroy(): void {
        MethodUtils.removeAllChildren(this.group);
        super.destroy();
    }
}
