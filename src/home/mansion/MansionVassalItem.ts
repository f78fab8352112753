/*
 * Shows a vassal with his policy, loyalty, stars and current status. A busy vassal has his status
 * in the accent color and no remove button, so only an idle one can be removed from here.
 */
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { VassalVO } from "../../model/hero/VassalVO";
import { showHero } from "../../ui/faces";

/** A vassal and his duty. */
export class MansionVassalItem extends AScrollItem<VassalVO> {
    declare readonly imgBG: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtPolicy: Label;
    declare readonly txtLoyal: Label;
    declare readonly txtStar: Label;
    declare readonly txtStatus: Label;
    declare readonly btnRemove: Button;

    constructor() {
        super("MANSION_VASSAL_ITEM");
        this.initBtnTouch([this.btnRemove]);
    }

    protected override showData(vassal: VassalVO): void {
        const { policy, loyal, star, statusTip, isBusy } = vassal;
        // The item itself is handed over, as the portrait images and the name are not set anywhere
        // in this class.
        showHero(this, vassal);
        this.txtPolicy.text = String(policy);
        this.txtLoyal.text = String(loyal.v);
        this.txtStar.text = String(star.v);
        this.txtStatus.text = statusTip;
        this.txtStatus.textColor = isBusy ? Ink.accent : Ink.plain;
        // Set on each call, not just hidden, so the button returns when the item next shows an
        // idle vassal.
        this.btnRemove.visible = !isBusy;
    }
}
