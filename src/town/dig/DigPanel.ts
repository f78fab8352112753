/*
 * Runs the treasure dig from its start to the opened chest. The buttons call the dig model, and
 * after a successful step the view is drawn again from the model's state. Opening a chest is the
 * longer path: take the rewards, save, lock touches, play the animation and show the reward frame
 * when the timer ends. `update` drives both that timer and the remaining time on screen.
 */
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { Ink } from "../../engine/inks";
import { GoodUtils } from "../../model/good/GoodUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import { digPrice, hasMap, hurryDig, openChest, startDig } from "../../model/town/digTreasure";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { ANpcPage } from "../street/ANpcPage";
import { DigText } from "./DigText";
import { DigUI } from "./DigUI";

/** The treasure hunter: turns five map pieces into a chest after some time. */
export class DigPanel extends ANpcPage<DigUI> implements IRender {
    protected override readonly view = DigUI;
    protected override readonly daily = true;
    private readonly timer = new FixTimer();

    override layout(): void {
        super.layout();
        this.animate("always");
        this.listen(EventName.REFRESH_DIG, this.refreshDig);
    }

    override show(): void {
        super.show();
        this._ui.refresh();
    }

    update(): void {
        if (!this.isOpen) return;
        this.timer.update();
        this._ui.update();
    }

    /**
     * The event may also arrive while the page is closed. Nothing is lost then, as `show`
     * refreshes anyway.
     */
    private refreshDig(): void {
        if (this.isOpen) this.renew("AUDIO_STAR");
    }

    override onPanel({ nameType }: PanelEvent<DigUI>): void {
        if (nameType === "btnOK") this.start();
        else if (nameType === "btnSpeed") this.speedUp();
        else if (nameType === "btnOpen") void this.open();
    }

    /**
     * Missing map pieces are explained with a message. If `startDig` itself refuses, the page
     * stays as it is.
     */
    private start(): void {
        if (!hasMap()) EffectManager.addPopLang(DigText.MAPS_MISSING);
        else if (startDig()) this.renew("AUDIO_CONFIRM");
    }

    /**
     * The price serves the check and the question only; it is not handed to `hurryDig`, which
     * settles the matter when the player confirms.
     */
    private speedUp(): void {
        const price = digPrice();
        if (GoodUtils.isLack(Good.INGOT, price)) EffectManager.addLackText(Good.INGOT);
        else PromptFrame.instance.create(Lang.load(DigText.ASK_HURRY, Ink.accent, price), this.confirmSpeed, this);
    }

    /** Free if the dig has ended while the dialog was open. */
    private confirmSpeed(): void {
        if (hurryDig()) this.renew("AUDIO_STAR");
    }

    /** Saves before showing the contents, so that reloading the page cannot change them. */
    private async open(): Promise<void> {
        // Without rewards there is no chest to open, and neither the save nor the animation
        // begins.
        const rewards = openChest();
        if (!rewards) return;
        // Hidden before the wait, so that the button cannot be pressed again while the save is
        // running.
        this._ui.btnOpen.visible = false;
        await StoreProxy.instance.saveAwait();
        // The page can be closed during the save. Then neither the lock nor the animation may
        // start, because the timer that ends them advances only while the page is open.
        if (!this.isOpen) return;
        Layers.setLock(true, this);
        this._ui.open();
        SoundManager.audio.play("AUDIO_OPEN_BOX");
        // Leaves the box animation 1.5 seconds before the reward frame covers it; `showRewards`
        // also releases the lock.
        this.timer.start(1.5, () => this.showRewards(rewards));
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    private showRewards(rewards: RewardVO[]): void {
        Layers.setLock(false, this);
        RewardGetFrame.instance.create(rewards);
        // The chest is emptied by now, so the view is drawn again from the current state of the
        // dig.
        this._ui.refresh();
    }

    private renew(sound: string): void {
        this._ui.refresh();
        EffectManager.addScreenColor(Ink.plain, 500, sound);
    }

    override destroy(): void {
        super.destroy();
        this.timer.destroy();
    }
}
