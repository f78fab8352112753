import { PhoneChildPanel } from "./PhoneChildPanel";
import { PhoneEnemyUI } from "./PhoneEnemyUI";

/** Who was met in the tower. */
export class PhoneEnemyPanel extends PhoneChildPanel {
    private _ui!: PhoneEnemyUI;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override layout(): void {
        super.layout();
        this._ui = new PhoneEnemyUI();
        this.add(this._ui, this.parent.UI.group);
    }

    override onPanel(): void {
        this.close();
    }
}
