/*
 * Builds the title bar of a battle from its layout and registers the option image for touch.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";

export class BattleTitleUI extends LayoutEUI {
    declare readonly btnOption: Image;
    declare readonly txtTitle: Label;

    constructor() {
        super("BATTLE_TITLE_UI");
        this.initDisplayTouch([this.btnOption]);
    }
}
