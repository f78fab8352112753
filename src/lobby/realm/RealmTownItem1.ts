/*
 * Adds a name plate to the realm stage on the map.
 */
import type { Box } from "../../engine/Box";
import type { Label } from "../../engine/Label";
import type { RealmVO } from "../../model/realm/RealmVO";
import { RealmTownItem } from "./RealmTownItem";

/** A large stage, shown with its name. */
export class RealmTownItem1 extends RealmTownItem {
    declare readonly groupName: Box;
    declare readonly txtName: Label;

    constructor() {
        super("REALM_TOWN_ITEM1", 47, 90);
    }

    override initData(stage: RealmVO): void {
        super.initData(stage);
        // The plate follows the stage alone, so a stage that is closed in the config can show its
        // name under a grey picture.
        this.groupName.visible = stage.isOpen;
        this.txtName.text = stage.baseInfo.name;
    }
}
