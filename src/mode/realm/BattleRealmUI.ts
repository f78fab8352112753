/*
 * Builds the top bar of a realm battle and registers its three images for touch.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";

export class BattleRealmUI extends LayoutEUI {
    /**
     * With declare no field is emitted, which could overwrite the parts assigned by the
     * superclass.
     */
    declare readonly txtTitle: Label;
    declare readonly btnOption: Image;
    declare readonly btnStar: Image;
    declare readonly btnOrder0: Image;

    constructor() {
        super("BATTLE_REALM_UI", true);
        this.initDisplayTouch([this.btnOption, this.btnStar, this.btnOrder0]);
    }
}
