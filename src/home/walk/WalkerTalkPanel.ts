import type { Container } from "pixi.js";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ease, type Easing } from "../../engine/Ease";
import { type Sequence, Tween } from "../../engine/Tween";
import type { HomeUI } from "../HomeUI";
import { WalkerTalkUI } from "./WalkerTalkUI";

/** Most bubbles are lower. */
const HEIGHT = 80;
const GAP = 6;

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
        this.setLocation(x, y);
        const { groupExtra, groupRight } = this.town;
        const speaker = this.town.toLocal({ x, y }, groupExtra);
        // The buttons of the activities lie over the town.
        const isFree = speaker.y - HEIGHT > groupRight.y + groupRight.height;
        const right = isFree || !groupRight.visible ? this.town.width : groupRight.x;
        this._ui.showWord(text, GAP - speaker.x, right - GAP - speaker.x);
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
