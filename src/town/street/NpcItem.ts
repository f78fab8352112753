/*
 * Shows one person of a street with his service's name, favour and dot. The constructor sets
 * portrait, name and lock state once; afterwards `NpcGroup` calls `refreshFeel` and `refreshDot`
 * when the matching events arrive.
 */
import { Rectangle } from "pixi.js";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import type { NpcVO } from "../../model/lord/NpcVO";
import { hearts } from "../../ui/hearts";

/** Height of the tutorial's arrow below the feet, included in the hit area. */
const ARROW = 60;

/** An NPC of a street, grey until he is unlocked. */
export class NpcItem extends LayoutEUI {
    declare readonly groupRole: Box;
    declare readonly imgRole: Image;
    declare readonly txtName: Label;
    declare readonly imgLock: Image;
    declare readonly groupFeel: Box;
    declare readonly txtFeel: Label;
    declare readonly imgDot: Image;

    constructor(readonly npc: NpcVO) {
        super("NPC_ITEM");
        setTouch(this, "self");
        // Extends the touch area 60 below the item's own height, so taps there count as well.
        this.hitArea = new Rectangle(0, 0, this.width, this.height + ARROW);
        // The lock, the grey filter and the visibility of the favour all follow this one value,
        // and neither refresh method changes them.
        const { isOpen, baseInfo } = npc;
        this.imgRole.source = baseInfo.avatar;
        this.txtName.text = baseInfo.funcName;
        this.imgLock.visible = !isOpen;
        this.groupFeel.visible = isOpen;
        FilterUtils.gray(this.groupRole, !isOpen);
        this.refreshFeel();
        this.refreshDot();
    }

    refreshFeel(): void {
        this.txtFeel.textFlow = `${hearts()}${this.npc.value.v}`;
    }

    refreshDot(): void {
        // Reads `hasDot` anew on each call, so the dot is right only as of the last refresh.
        this.imgDot.visible = this.npc.hasDot;
    }
}
