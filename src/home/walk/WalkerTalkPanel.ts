import type { Container } from "pixi.js";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ease, type Easing } from "../../engine/Ease";
import { type Sequence, Tween } from "../../engine/Tween";
import type { HomeUI } from "../HomeUI";
import { WalkerTalkUI } from "./WalkerTalkUI";

/** Least distances of the bubble and of its tail's tip from the edge of the stage and from the activity buttons. */
const GAP = 6;
const TAIL = 30;
/** Height for which room is kept; most bubbles are lower. */
const HEIGHT = 80;
/** Height of a walker. */
const BODY = 68;

/** The speech bubble of a walker. */
export class WalkerTalkPanel extends TweenPanel<WalkerTalkUI> {
    protected override readonly view = WalkerTalkUI;

    constructor(private readonly town: HomeUI) {
        super(false);
        this.sound_show = this.sound_close = null;
    }

    protected override place(): void {
        this.add(this._ui, this.town.groupExtra, 0, 0, false);
    }

    initilize(x: number, y: number, text: string): void {
        this.show();
        const { groupExtra, groupRight, width } = this.town;
        const { x: shift } = this.town.toLocal({ x: 0, y: 0 }, groupExtra);
        const speaker = Math.max(TAIL, Math.min(x + shift, width - TAIL));
        // Activity buttons would cover the bubble: then it is shown below the walker's feet.
        const isHigh = groupRight.visible && y - HEIGHT < groupRight.y + groupRight.height;
        const isCovered = isHigh && speaker > groupRight.x - TAIL;
        this.setLocation(speaker - shift, isCovered ? y + BODY : y);
        this._ui.showWord(text, GAP - speaker, (isHigh && !isCovered ? groupRight.x : width) - GAP - speaker, isCovered);
    }

    /** Without the touch lock of other windows. */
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
