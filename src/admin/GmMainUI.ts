/*
 * Builds the main window from its layout and registers its buttons for touch, whose names
 * `GmMainPanel` uses to choose a tool.
 */
import { LayoutEUI } from "../core/panel/LayoutEUI";
import type { Button } from "../engine/Button";

export class GmMainUI extends LayoutEUI {
    declare readonly btnMailSys: Button;
    declare readonly btnMailOne: Button;
    declare readonly btnMass: Button;
    declare readonly btnRank: Button;
    declare readonly btnAccount: Button;
    declare readonly btnCopy: Button;
    declare readonly btnTopic: Button;
    declare readonly btnChat: Button;
    declare readonly btnClose: Button;

    constructor() {
        super("GM_UI", true);
        this.initBtnTouch([
            ...[this.btnMailSys, this.btnMailOne, this.btnMass, this.btnRank],
            ...[this.btnAccount, this.btnCopy, this.btnTopic, this.btnChat, this.btnClose],
        ]);
        // Stays hidden unless `setClosable` is called, as staff who logged in here have no game to
        // return to.
        this.btnClose.visible = false;
    }
}
