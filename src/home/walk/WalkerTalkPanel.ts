import type { Container } from "pixi.js";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { Box } from "../../engine/Box";
import { Ease, type Easing } from "../../engine/Ease";
import { type Sequence, Tween } from "../../engine/Tween";
import { WalkerTalkUI } from "./WalkerTalkUI";

/** The speech bubble of a walker. */
export class WalkerTalkPanel extends TweenPanel {
    private _ui!: WalkerTalkUI;

    constructor(private readonly layer: Box) {
        super(false);
        this.sound_show = this.sound_close = null;
    }

    override layout(): void {
        super.layout();
        this._ui = new WalkerTalkUI();
        this.add(this._ui, this.layer, 0, 0, false);
    }

    initilize(x: number, y: number, text: string): void {
        this.show();
        this.setLocation(x, y);
        this._ui.showWord(text);
    }

    /** The town goes on meanwhile, so nothing is locked. */
    override showTween(): void {
        this.tween(0.5, 1, 300, Ease.backOut);
    }

    override showTweenEnd(): void {}

    override close(): void {
        this.tween(1, 0.5, 150, Ease.backIn).call(() => super.close());
    }

    private tween(from: number, to: number, ms: number, ease: Easing): Sequence<Container> {
        const bubble: Container = this._ui;
        Tween.removeTweens(bubble);
        bubble.scale.set(from);
        return Tween.get(bubble).to({ scale: to }, ms, ease);
    }
}
