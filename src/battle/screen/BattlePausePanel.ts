import type { Container } from "pixi.js";
import { Lang } from "../../config/Lang";
import { GameCore } from "../../core/GameCore";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ease } from "../../engine/Ease";
import { Tween } from "../../engine/Tween";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import type { ABattle } from "../ABattle";
import { BattlePauseUI } from "./BattlePauseUI";

/** Stops the battle, until the player goes on or leaves it. */
export class BattlePausePanel extends TweenPanel {
    constructor(private battle: ABattle | null) {
        super(true);
        this.open_mask_touch = false;
        this.sound_show = "AUDIO_HUA";
        this.sound_close = "AUDIO_CLOSE";
    }

    override show(): void {
        super.show();
        GameCore.instance.pauseInside();
    }

    override layout(): void {
        super.layout();
        this.addCenter(this.createUI(), Layers.popLayer);
    }

    protected createUI(): LayoutEUI {
        return new BattlePauseUI();
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnQuit") this.handleQuit();
        else if (nameType === "btnBack") {
            GameCore.instance.resumeInside();
            this.close();
        }
    }

    handleQuit(): void {
        PromptFrame.instance.create(Lang.load(141), this.confirmQuit, this);
    }

    /** The battle stands still until it is gone. */
    confirmQuit(): void {
        this.setVisible(false);
        this.battle?.handleQuit();
    }

    override showTween(): void {
        Layers.setLock(true);
        const view = this._target!;
        Tween.removeTweens(view);
        view.y = -Layers.sh;
        Tween.get(view as Container)
            .to({ y: Layers.hh }, 500, Ease.backOut)
            .call(() => this.showTweenEnd());
    }

    override destroy(): void {
        super.destroy();
        this.battle = null;
    }
}
