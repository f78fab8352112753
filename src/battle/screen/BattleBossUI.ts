/*
 * Draws the boss's icon, name and two stacked health bars. The front bar jumps to the new share at
 * once, while the white one shrinks after it and fades, so the loss stays visible for a moment.
 */
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { Tween } from "../../engine/Tween";

export class BattleBossUI extends LayoutEUI {
    declare readonly imgHP: Image;
    /** The health just lost fades behind the bar. */
    declare readonly imgWhite: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;

    constructor() {
        super("BATTLE_BOSS_UI");
        this.eventMode = "none";
    }

    initilize({ icon, name }: RoleInforVO): void {
        Tween.removeTweens(this.imgWhite);
        this.imgHP.scale.x = this.imgWhite.scale.x = 1;
        this.imgIcon.source = icon;
        this.txtName.text = name;
    }

    changeHP(share: number): void {
        const { imgHP, imgWhite } = this;
        imgHP.scale.x = share;
        // A second hit during the fade restarts it from the white bar's present width: after 1 to
        // 0.6, a quick drop to 0.5 continues from wherever it had shrunk to.
        Tween.removeTweens(imgWhite);
        imgWhite.alpha = 1;
        Tween.get(imgWhite).to({ scaleX: share, alpha: 0 }, 500);
    }
}
