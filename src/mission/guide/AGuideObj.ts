import type { Container } from "pixi.js";
import { AssetDict } from "../../core/load/AssetDict";
import { SoundManager } from "../../core/sound/SoundManager";
import { MethodUtils } from "../../core/utils/MethodUtils";
import { MovieClip } from "../../engine/MovieClip";
import { Tween } from "../../engine/Tween";

const MOVE_MS = 500;
const TURNS = 3 * 360;

/** A guide with its arrow, which flies from one place to the next. */
export class AGuideObj {
    protected _arrow: MovieClip | null = new MovieClip();
    private _func: (() => void) | null = null;
    /** All steps have been shown. */
    isOver = false;

    constructor() {
        this._arrow!.eventMode = "none";
    }

    initCallback(func: () => void, obj: unknown): void {
        this._func = func.bind(obj);
    }

    start(_arg: unknown = null): void {}

    handleFinish(): void {
        this._func?.();
    }

    showTip(): void {}

    /** The rotation is in degrees; at 0 the arrow points to the right. */
    showArrow(parent: Container, x: number, y: number, rotation: number): void {
        const arrow = this._arrow;
        if (!arrow) return;
        // Set late, as a guide may be created before the resources of its scene are loaded.
        arrow.clip ??= AssetDict.getAni("SEQ_GUIDE_ARROW");
        Tween.removeTweens(arrow);
        const from = arrow.parent && arrow.visible ? parent.toLocal(arrow.position, arrow.parent) : { x, y };
        parent.addChild(arrow);
        arrow.position.copyFrom(from);
        arrow.angle %= 360;
        MethodUtils.mcVisible(arrow, true);
        Tween.get(arrow).to({ x, y, angle: rotation + TURNS }, MOVE_MS);
        SoundManager.audio.play("AUDIO_ROTATE");
    }

    hideArrow(): void {
        if (this._arrow) MethodUtils.mcVisible(this._arrow, false);
    }

    destroy(): void {
        if (this._arrow) {
            Tween.removeTweens(this._arrow);
            this._arrow.stop();
            this._arrow.removeFromParent();
        }
        this._arrow = null;
        this._func = null;
    }
}
