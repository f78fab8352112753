/*
 * Fills the notice with the hero who speaks, if there is one, and with the lines joined into a
 * single scrolling text. The scroller's change event decides whether the arrow for more text is
 * visible.
 */
import { ConstData } from "../../core/ConstData";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { Scroller } from "../../engine/Scroller";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";

export class TroubleUI extends LayoutEUI {
    /**
     * The parts are only declared, as the base constructor has already assigned them from the
     * skin; a field defined here could overwrite them with undefined.
     */
    declare readonly groupTop: Box;
    declare readonly groupBtm: Box;
    declare readonly txtName: Label;
    declare readonly imgIcon: Image;
    declare readonly scroller: Scroller;
    declare readonly txtInfor: Label;
    declare readonly imgTip: Image;
    declare readonly btnClose: Button;

    constructor() {
        super("TROUBLE_NOTICE_UI");
        this.initBtnTouch([this.btnClose]);
        this.scroller.on("change", this.showMore, this);
    }

    /** A lord without heroes reads the lines alone. */
    initilize(hero: HeroGameVO | null, lines: readonly string[]): void {
        this.groupTop.visible = hero !== null;
        this.txtName.text = hero ? `${hero.roleInfo.name}：` : "";
        if (hero) this.txtName.textColor = ConstData.COLOR[hero.heroInfo.colorIndex];
        this.imgIcon.source = hero?.roleInfo.icon ?? null;
        this.txtInfor.textFlow = lines.join("<br>");
        // Has to follow the new text, whose length decides how far the scroller may go.
        this.scroller.clamp();
    }

    /** Shows the arrow that there is more to scroll down to. */
    private showMore(): void {
        const { scrollV, maxV } = this.scroller;
        // At 3 of 5 the arrow shows; at 5 of 5, or when everything fits and both are 0, it is
        // hidden.
        this.imgTip.visible = scrollV < maxV;
    }
}
