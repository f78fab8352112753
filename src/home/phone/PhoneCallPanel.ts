/*
 * Runs a call from the dialled number to the hang-up. The view supplies the number, the phone's
 * current object looks it up, and a number that can be called is handed to the timer together with
 * the ringing sound and onCall. onCall opens the dialog, whose end leads to onCallFinish. Hanging
 * up or hiding the panel stops the timer.
 */
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { GapTimer } from "../../core/timer/GapTimer";
import type { DialVO } from "../../model/phone/DialVO";
import type { PhoneDialVO } from "../../model/phone/PhoneDialVO";
import { DialogFrame } from "../../ui/frames/DialogFrame";
import { PhoneCallUI } from "./PhoneCallUI";
import { PhoneChildPanel } from "./PhoneChildPanel";
import { PhoneText } from "./PhoneText";

/** Dials numbers; most known ones work only once. */
export class PhoneCallPanel extends PhoneChildPanel<PhoneCallUI> {
    protected override readonly view = PhoneCallUI;
    /**
     * Set by each call and kept through the dialog, since onCall and onCallFinish both rely on it.
     */
    private dial: DialVO | null = null;
    private readonly timer = new GapTimer(2);

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType }: PanelEvent<PhoneCallUI>): void {
        if (nameType === "btnDial") this.call();
        else if (nameType === "btnOff") this.hangUp();
        else if (nameType === "btnClose") this.close();
    }

    private call(): void {
        const { phoneNum } = this._ui;
        if (!phoneNum) return;
        // Must follow the check for an empty number, and copies the number into the call view.
        this._ui.setCallVisible(true);
        this._ui.showFailTip(Lang.load(PhoneText.DIALLING), false);
        // The phone's current object has to be a PhoneDialVO by now. A null result means an
        // unknown number, and its message replaces the dialling text at once.
        this.dial = (this.parent.curObj as PhoneDialVO).getTel(phoneNum);
        if (!this.dial) this._ui.showFailTip(Lang.load(PhoneText.NO_SUCH_NUMBER));
        else if (!this.dial.canCall) this._ui.showFailTip(Lang.load(PhoneText.OUT_OF_REACH));
        else this.timer.startNow(2, 4, () => SoundManager.audio.play("AUDIO_CALL1"), this.onCall, this);
    }

    private onCall(): void {
        this._ui.showFailTip(Lang.load(PhoneText.CONNECTED), false);
        DialogFrame.instance.create(this.dial!.baseInfo.dialog, this.onCallFinish, this);
    }

    private onCallFinish(): void {
        this._ui.showFailTip(Lang.load(PhoneText.HUNG_UP));
        // Comes only after the whole dialog, so a call that is cut off while ringing does not
        // count as made.
        this.dial!.handleOff();
    }

    private hangUp(): void {
        // Stopped first, so that a call still ringing is not put through after the keys are back.
        this.timer.stop();
        this._ui.initilize();
        SoundManager.audio.stopAll();
    }

    override setVisible(visible: boolean): void {
        super.setVisible(visible);
        // Closing ends in setVisible(false) too, so a closed panel does not go on ringing.
        if (!visible) this.timer.stop();
    }

    override destroy(): void {
        super.destroy();
        this.timer.destroy();
    }
}
