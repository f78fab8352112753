/*
 * Handles the actions on one transport: calling it back, hurrying it and collecting its reward.
 * The transport is kept in the view's vo, set by initilize and read again by each handler, so a
 * confirmed dialog acts on its state at that moment. The rules lie in the escort functions, whose
 * falsy result means that nothing is changed here.
 */
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import type { EscortVO } from "../../model/town/EscortVO";
import { endEscort, escortPrice, hurryEscort, recallEscort } from "../../model/town/escort";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { EscortMoveUI } from "./EscortMoveUI";
import { EscortText } from "./EscortText";

/** A transport on its way: what has happened, how much is left, and the reward at its end. */
export class EscortMovePanel extends TweenPanel<EscortMoveUI> implements IRender {
    protected override readonly view = EscortMoveUI;

    constructor() {
        super(true, 1);
    }

    initilize(escort: EscortVO): void {
        this.show();
        this._ui.initilize(escort);
    }

    override layout(): void {
        super.layout();
        this.animate("always");
    }

    update(): void {
        if (this.isOpen) this._ui.update();
    }

    /**
     * Calling back and hurrying ask for confirmation first, while collecting acts at once.
     */
    override onPanel({ nameType }: PanelEvent<EscortMoveUI>): void {
        if (nameType === "btnStop") PromptFrame.instance.create(Lang.load(EscortText.ASK_CALL_BACK), this.confirmStop, this);
        else if (nameType === "btnSpeed") this.handleSpeed();
        else if (nameType === "btnGet") void this.handleGet();
    }

    private handleSpeed(): void {
        // The price is worked out when the dialog opens, from the transport's present state.
        PromptFrame.instance.create(Lang.load(EscortText.ASK_HURRY, Ink.accent, escortPrice(this._ui.vo)), this.confirmSpeed, this);
    }

    /** Free if the escort has arrived while the dialog was open. */
    private confirmSpeed(): void {
        if (!hurryEscort(this._ui.vo)) return;
        // The panel stays open after hurrying, so that the reward can be collected once the view
        // shows the arrival.
        this._ui.update();
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
    }

    private confirmStop(): void {
        if (!recallEscort(this._ui.vo)) return;
        // Closes only after the recall went through; a refused one leaves the panel as it was.
        this.setVisible(false);
        SoundManager.audio.play("AUDIO_CANCEL");
    }

    private async handleGet(): Promise<void> {
        // The escort is ended before the save, so that the stored state already includes it.
        const rewards = endEscort(this._ui.vo);
        if (!rewards) return;
        // Hidden before the wait, so the button cannot be pressed again during the save.
        this.setVisible(false);
        await StoreProxy.instance.saveAwait();
        // If the panel went inactive during the save, the reward window is left out; the escort
        // has already been ended and saved.
        if (!this._active) return;
        RewardGetFrame.instance.create(rewards);
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }
}
