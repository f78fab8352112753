/*
 * Shows one app, or nothing, in a slot of the phone's screen. Assigning data fills the slot and
 * ends in refresh, which can also be called alone when just the dot may have changed.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import type { PhoneVO } from "../../model/phone/PhoneVO";

/** An app on the phone's screen. */
export class PhoneItem extends LayoutEUI {
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly imgTip: Image;
    private app: PhoneVO | null = null;

    constructor() {
        super("PHONE_ITEM");
        setTouch(this, "self");
    }

    get data(): PhoneVO | null {
        return this.app;
    }
    set data(app: PhoneVO | null) {
        this.app = app;
        // Without an app the slot hides itself and returns early; its old icon and name remain set
        // but unseen.
        this.visible = !!app;
        if (!app) return;
        this.imgIcon.source = `ICON_PHONE${app.baseInfo.id}_png`;
        this.txtName.text = app.baseInfo.name;
        this.refresh();
    }

    refresh(): void {
        // The double negation turns a missing app into false, so refresh may be called on an empty
        // slot too.
        this.imgTip.visible = !!this.app?.hasDot;
    }
}
