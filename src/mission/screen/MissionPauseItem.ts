/*
 * A row that can be tapped as a whole, with the setting it stands for. It neither reads nor stores
 * the setting; its owner does both through isChoose and funcType.
 */
import type { Setting } from "../../config/ids/Setting";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { tapOnce } from "../../engine/SecondTap";

/** A setting with its tick. */
export class MissionPauseItem extends LayoutEUI {
    declare readonly txt: Label;
    declare readonly img: Image;

    constructor(
        readonly funcType: Setting,
        name: string,
    ) {
        super("MISSION_PAUSE_ITEM");
        this.txt.text = name;
        this.eventMode = "static";
        // Children take no taps, so the row itself is the target.
        this.interactiveChildren = false;
        tapOnce(this);
    }

    get isChoose(): boolean {
        // The visible tick is the state itself; there is no second flag to keep in step.
        return this.img.visible;
    }
    set isChoose(on: boolean) {
        this.img.visible = on;
    }
}
