/*
 * Starts the enemy view afresh when shown, and closes on whatever panel event arrives, without
 * looking at its name.
 */
import { PhoneChildPanel } from "./PhoneChildPanel";
import { PhoneEnemyUI } from "./PhoneEnemyUI";

/** Who was met in the tower. */
export class PhoneEnemyPanel extends PhoneChildPanel<PhoneEnemyUI> {
    protected override readonly view = PhoneEnemyUI;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel(): void {
        this.close();
    }
}
