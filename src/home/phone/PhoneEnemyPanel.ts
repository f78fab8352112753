import { PhoneChildPanel } from "./PhoneChildPanel";
import { PhoneEnemyUI } from "./PhoneEnemyUI";

/** Who was met in the tower. */
export class PhoneEnemyPanel extends PhoneChildPanel<PhoneEnemyUI> {
    protected override readonly view = PhoneEnemyUI;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    protected override place(): void {
        this.add(this._ui, this.parent.UI.group);
    }

    override onPanel(): void {
        this.close();
    }
}
