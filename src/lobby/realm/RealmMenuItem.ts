/*
 * Shows one realm in the menu and raises "selectMenu" when it is tapped. Selection is not stored
 * but read from the current realm, so the item and the map cannot disagree.
 */
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { AreaRealmProxy } from "../../model/realm/AreaRealmProxy";
import type { AreaRealmVO } from "../../model/realm/AreaRealmVO";

/** A realm, and the stars won there. */
export class RealmMenuItem extends AScrollItem<AreaRealmVO> {
    declare readonly txtName: Label;
    declare readonly txtStar: Label;
    declare readonly imgKuang: Image;

    constructor() {
        super("REALM_MENU_ITEM", true);
        this.eventMode = "static";
        this.cursor = "pointer";
        this.on("pointertap", () => {
            // A tap on the realm already shown does nothing, which avoids travelling to the same
            // place.
            if (!this.selected) this.raise("selectMenu");
        });
    }

    protected override showData(area: AreaRealmVO): void {
        this.txtName.text = area.baseInfo.name;
        this.txtStar.text = `${area.curStarNum}/${area.maxStarNum}`;
        this.imgKuang.visible = this.selected;
    }

    /** Whether the map shows this realm. */
    override get selected(): boolean {
        return this.data === AreaRealmProxy.instance.curWorld;
    }
    /**
     * Assignments are ignored on purpose; with a getter alone they would throw in strict mode.
     */
    override set selected(_value: boolean) {}
}
