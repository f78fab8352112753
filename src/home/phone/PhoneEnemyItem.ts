/*
 * Draws one enemy as a row of a list. Assigning data switches between the open and the locked
 * group, and for an open enemy it also reads the role row for icon and name. The selection mark is
 * separate from the data, so a change of enemy leaves it as it was.
 */
import type { PhoneEnemyInforVO } from "../../config/campaign/PhoneEnemyInforVO";
import { row } from "../../config/row";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";

/** An enemy in the list, nameless until it was met. */
export class PhoneEnemyItem extends LayoutEUI {
    declare readonly group: Box;
    declare readonly groupLock: Box;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly imgChoose: Image;
    private enemy!: PhoneEnemyInforVO;

    constructor() {
        super("PHONE_ENEMY_ITEM");
        setTouch(this, "self");
    }

    get data(): PhoneEnemyInforVO {
        return this.enemy;
    }
    set data(enemy: PhoneEnemyInforVO) {
        this.enemy = enemy;
        this.group.visible = enemy.isOpen;
        this.groupLock.visible = !enemy.isOpen;
        // A locked enemy stops here, before its role row is looked up, so icon and name are not
        // touched.
        if (!enemy.isOpen) return;
        const { icon, name } = row("role", enemy.roleID);
        this.imgIcon.source = icon;
        this.txtName.text = name;
    }

    get selected(): boolean {
        return this.imgChoose.visible;
    }
    /**
     * The image's visibility is itself the flag, so there is no second field to keep in step.
     */
    set selected(on: boolean) {
        this.imgChoose.visible = on;
    }
}
