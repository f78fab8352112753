/*
 * Supplies the pause dialog's layout with its two touchable buttons, pivoted at 480/270.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";

export class BattlePauseUI extends LayoutEUI {
    declare readonly btnBack: Button;
    declare readonly btnQuit: Button;

    constructor() {
        super("BATTLE_PAUSE_UI", false, 480, 270);
        this.initBtnTouch([this.btnBack, this.btnQuit]);
    }
}
