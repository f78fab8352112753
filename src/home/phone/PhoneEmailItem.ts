/*
 * Shows a letter's title and remaining time in one row, which hides itself when it has no letter.
 * PhoneEmailUI owns the rows, hands them their letters and decides which one is marked.
 */
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import type { MailVO } from "../../net/req/mail/MailVO";
import { PhoneText } from "./PhoneText";

/** A letter in the list. */
export class PhoneEmailItem extends LayoutEUI {
    declare readonly txtTitle: Label;
    declare readonly txtTime: Label;
    declare readonly imgChoose: Image;
    data: MailVO | null = null;

    constructor() {
        super("PHONE_EMAIL_ITEM");
        setTouch(this, "self");
    }

    initData(mail: MailVO | null): void {
        this.data = mail;
        // A hidden row keeps its position, so it can take a later letter without the others
        // moving.
        this.visible = !!mail;
        if (!mail) return;
        this.txtTitle.text = mail.info.title;
        // Worked out when the letter is set; the text does not count down by itself.
        this.txtTime.text = Lang.load(PhoneText.MAIL_LEFT, null, TxtUtils.convertTimeDHMS(mail.leftSec));
    }

    /**
     * The mark's visibility is the only record of the choice, so the state and the picture cannot
     * differ.
     */
    get isChoose(): boolean {
        return this.imgChoose.visible;
    }
    set isChoose(on: boolean) {
        this.imgChoose.visible = on;
    }
}
