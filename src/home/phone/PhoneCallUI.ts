/*
 * Switches between the keys of the dialler and the view of a running call. Digits and the delete
 * key are handled here and change only txtNum, which is also where phoneNum comes from; the other
 * buttons go on to the panel. The panel then drives the call view through setCallVisible and
 * showFailTip.
 */
import type { Container } from "pixi.js";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";

/** The keys of the dialler, and what it says during a call. */
export class PhoneCallUI extends LayoutEUI {
    declare readonly txtNum: Label;
    declare readonly btnNum0: Image;
    declare readonly btnNum1: Image;
    declare readonly btnNum2: Image;
    declare readonly btnNum3: Image;
    declare readonly btnNum4: Image;
    declare readonly btnNum5: Image;
    declare readonly btnNum6: Image;
    declare readonly btnNum7: Image;
    declare readonly btnNum8: Image;
    declare readonly btnNum9: Image;
    declare readonly btnDel: Image;
    declare readonly btnDial: Image;
    declare readonly btnOff: Image;
    declare readonly btnClose: Image;
    declare readonly groupDial: Box;
    declare readonly groupCall: Box;
    declare readonly txtStatus: Label;
    declare readonly txtName: Label;

    constructor() {
        super("PHONE_CALL_UI");
        this.initDisplayTouch([
            ...[this.btnNum0, this.btnNum1, this.btnNum2, this.btnNum3, this.btnNum4],
            ...[this.btnNum5, this.btnNum6, this.btnNum7, this.btnNum8, this.btnNum9],
            ...[this.btnDel, this.btnDial, this.btnOff, this.btnClose],
        ]);
    }

    get phoneNum(): string {
        return this.txtNum.text;
    }

    initilize(): void {
        // Cleared before setCallVisible, which copies the number into txtName, so the old number
        // vanishes from both.
        this.txtNum.text = "";
        this.setCallVisible(false);
    }

    setCallVisible(on: boolean): void {
        this.groupCall.visible = on;
        // The two groups are opposites, so exactly one of them is visible after this call.
        this.groupDial.visible = !on;
        this.txtName.text = this.phoneNum;
    }

    /**
     * Also used for plain status: PhoneCallPanel passes false while dialling and when connected,
     * so the tone is heard for failures and at the hang-up.
     */
    showFailTip(text: string, sound = true): void {
        this.txtStatus.text = text;
        if (sound) SoundManager.audio.play("AUDIO_CALL2");
    }

    protected override onDown(part: Container): void {
        // The digit is taken from the part's label, so "btnNum7" gives "7"; the keys must keep
        // these labels. Parts that do not match give undefined.
        const digit = /^btnNum(\d)$/.exec(part.label)?.[1];
        // The digit is a string, so "0" counts as true and the zero key works. Delete, below,
        // clears the whole number and not just its last digit.
        if (digit) {
            this.txtNum.text += digit;
            SoundManager.audio.play("AUDIO_CALL0");
        } else if (part === this.btnDel) this.txtNum.text = "";
        else super.onDown(part);
    }
}
