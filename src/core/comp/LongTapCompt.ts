import type { Container } from "pixi.js";
import { GameCore } from "../GameCore";
import type { IRender } from "../IRender";
import { FixTimer } from "../timer/FixTimer";
import { LoopTimer } from "../timer/LoopTimer";

type Action = (tap: LongTapCompt) => void;

const AWAY = ["pointerleave", "pointerupoutside"] as const;

/** A button that does its work once for a tap and again and again while held. */
export class LongTapCompt implements IRender {
    /** Seconds between two runs while held. */
    interval = 0.2;
    private readonly hold = new FixTimer();
    private readonly repeat = new LoopTimer();
    private action: Action | null = null;
    private owner: unknown = null;

    constructor(private readonly button: Container) {
        button.on("pointerdown", this.onBegin, this);
        button.on("pointerup", this.onEnd, this);
        for (const away of AWAY) button.on(away, this.onLeave, this);
        GameCore.render.add(this, true);
    }

    setFunc(action: Action, owner: unknown = null): void {
        this.action = action;
        this.owner = owner;
    }

    execute(): void {
        this.action?.call(this.owner, this);
    }

    update(): void {
        this.hold.update();
        this.repeat.update();
    }

    /** The action calls this when there is nothing left to do. */
    stop(): void {
        this.repeat.stop();
    }

    destroy(): void {
        GameCore.render.remove(this);
        this.button.off("pointerdown", this.onBegin, this);
        this.button.off("pointerup", this.onEnd, this);
        for (const away of AWAY) this.button.off(away, this.onLeave, this);
        this.hold.destroy();
        this.repeat.destroy();
        this.action = this.owner = null;
    }

    private onBegin(): void {
        this.repeat.stop();
        this.hold.start(0.5, () => this.repeat.start(this.interval, this.execute, this));
    }

    private onEnd(): void {
        const short = this.hold.running;
        this.onLeave();
        if (short) this.execute();
    }

    /** Sliding off the button ends the repetition. */
    private onLeave(): void {
        this.hold.stop();
        this.repeat.stop();
    }
}
