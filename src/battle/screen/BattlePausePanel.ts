/*
 * Pauses the battle behind a dialog with two ways out: going on, or leaving after a second
 * question. Leaving runs from handleQuit() through the prompt to confirmQuit(), which hands over
 * to the battle. The dialog drops in from above with the layers locked, and showTweenEnd() follows
 * when it has arrived.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ease } from "../../engine/Ease";
import { Tween } from "../../engine/Tween";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import type { ABattle } from "../ABattle";
import { BattlePauseUI } from "./BattlePauseUI";

/**
 * Just the two buttons that the panel needs, so that a subclass can bring a different view with
 * the same names.
 */
type PauseUI = Pick<BattlePauseUI, "btnBack" | "btnQuit"> & LayoutEUI;

/** Stops the battle, until the player goes on or leaves it. */
export class BattlePausePanel<View extends PauseUI = PauseUI> extends TweenPanel<View> {
    /**
     * The cast quiets the compiler, which cannot match a fixed class to View; a subclass with
     * another View has to override this field.
     */
    protected override readonly view: new () => View = BattlePauseUI as never;

    constructor(private battle: ABattle | null) {
        super(true);
        this.open_mask_touch = false;
        this.sound_show = "AUDIO_HUA";
        this.sound_close = "AUDIO_CLOSE";
    }

    override show(): void {
        super.show();
        this.pauseGame();
    }

    override onPanel({ nameType }: PanelEvent<BattlePauseUI>): void {
        if (nameType === "btnQuit") this.handleQuit();
        else if (nameType === "btnBack") this.close();
    }

    handleQuit(): void {
        PromptFrame.instance.create(Lang.load(CommonText.ASK_LEAVE_BATTLE), this.confirmQuit, this);
    }

    /** Stays open until the battle is left: when loading the next scene fails, the player can try again or fight on. */
    confirmQuit(): void {
        // After destroy() there is no battle, and a late answer to the prompt then does nothing.
        this.battle?.handleQuit();
    }

    override showTween(): void {
        Layers.setLock(true, this);
        const view = this._target!;
        Tween.removeTweens(view);
        // Starts one screen height above the top edge and comes to rest at Layers.hh.
        view.y = -Layers.sh;
        Tween.get(view)
            .to({ y: Layers.hh }, 500, Ease.backOut)
            .call(() => this.showTweenEnd());
    }

    override destroy(): void {
        super.destroy();
        this.battle = null;
    }
}
