/*
 * Draws the map: one UnionFarwarItem for each stage in FarwarProxy, and the dot on the reward box.
 * Taps on stages and buttons are passed on as panel events and not handled here.
 */
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { Layers } from "../../core/Layers";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import { FarwarProxy } from "../../model/union/FarwarProxy";
import { HelpTip } from "../../ui/tips/HelpTip";
import { FarwarText } from "./FarwarText";
import { UnionFarwarItem } from "./UnionFarwarItem";

export class UnionFarwarUI extends LayoutEUI {
    declare readonly groupTown: Box;
    declare readonly imgDotBox: Image;
    declare readonly btnHelp: Image;
    declare readonly btnClose: Image;
    declare readonly btnBox: Image;
    declare readonly btnCamp: Image;
    declare readonly btnPet: Image;
    declare readonly btnPack: Image;

    constructor() {
        super("UNION_FARWAR_UI", true);
        HelpTip.create(this.btnHelp, Lang.load(FarwarText.HELP));
        this.initDisplayTouch([this.btnClose, this.btnBox, this.btnCamp, this.btnPet, this.btnPack]);
    }

    initilize(): void {
        // The panel calls this on opening and after each fetch for a chosen stage; without the
        // clearing, new markers would pile up on the old ones.
        MethodUtils.removeAllChildren(this.groupTown);
        for (const stage of FarwarProxy.instance.list) {
            const [x, y] = stage.baseInfo.posArr;
            const item = this.groupTown.addChild(new UnionFarwarItem(stage));
            Layers.stand(item, x, y);
            // The event carries the stage object from the proxy's list itself, which the panel
            // tests again after its fetch.
            item.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectTown", stage));
        }
        this.refreshDot();
    }

    /**
     * Can run alone, so that a claimed reward updates the dot without rebuilding the markers.
     */
    refreshDot(): void {
        this.imgDotBox.visible = FarwarProxy.instance.canGet;
    }
}
