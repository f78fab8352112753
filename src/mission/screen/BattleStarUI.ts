/*
 * Shows up to three star conditions with their texts, and the mark for the setting that opens this
 * panel by itself. The panel calls initilize with the conditions at each opening, and refreshTip
 * alone after the player has switched the setting.
 */
import { Setting } from "../../config/ids/Setting";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { tapOnce } from "../../engine/SecondTap";
import { OptionProxy } from "../../model/option/OptionProxy";
import { type AStarObj, MET } from "../star/AStarObj";

export class BattleStarUI extends LayoutEUI {
    declare readonly imgStar0: Image;
    declare readonly imgStar1: Image;
    declare readonly imgStar2: Image;
    declare readonly txtStar0: Label;
    declare readonly txtStar1: Label;
    declare readonly txtStar2: Label;
    declare readonly imgTip: Image;
    declare readonly btnTip: Button;
    declare readonly btnClose: Button;

    constructor() {
        super("BATTLE_STAR_UI");
        this.initBtnTouch([this.btnTip, this.btnClose]);
        tapOnce(this.btnTip);
    }

    initilize(stars: readonly AStarObj[]): void {
        // The position in the list selects icon and text, so there must be no more than three
        // conditions.
        stars.forEach((star, i) => {
            this.showStar(i, star);
        });
        this.refreshTip();
    }

    refreshTip(): void {
        // The mark is visible while the setting is off, the reverse of a usual tick.
        this.imgTip.visible = !OptionProxy.instance.isOpen(Setting.STAR_GOALS);
    }

    showStar(index: number, { status, des }: AStarObj): void {
        // A failed condition looks like an open one here, whereas the top bar dims it.
        [this.imgStar0, this.imgStar1, this.imgStar2][index].source = status === MET ? "LABEL_STAR_png" : "LABEL_STAR_BG_png";
        [this.txtStar0, this.txtStar1, this.txtStar2][index].textFlow = des;
    }
}
