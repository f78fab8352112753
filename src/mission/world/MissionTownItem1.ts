/*
 * Adds a name and a sign of robbers to the mission's place, both set again at every refresh.
 */
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MissionTownItem } from "./MissionTownItem";

/** A city. */
export class MissionTownItem1 extends MissionTownItem {
    declare readonly groupName: Box;
    declare readonly txtName: Label;
    declare readonly imgRob: Image;

    constructor() {
        super("MISSION_TOWN_ITEM1", "BTN_TOWN_LARGE_GRAY_png", "BTN_TOWN_LARGE_DOWN_png", "BTN_TOWN_LARGE_UP_png", 47, 90);
    }

    override showTown(): void {
        super.showTown();
        this.txtName.text = this.vo.baseInfo.name;
        this.groupName.visible = this.vo.isOpen;
        // A mission without a townVO compares undefined with 1 and so shows no sign. WorldPanel
        // tests the same value before it offers the chase.
        this.imgRob.visible = this.vo.townVO?.trouble.v === 1;
    }
}
