/*
 * Shares the life cycle of effects bound to a hero: subclasses supply follow and hit, while a
 * timer repeats the hits and finally sets the kill flag. The flag only marks the object as
 * finished; destroy gives up the clip and the timer.
 */
import type { BaseRole } from "../../../battle/role/BaseRole";
import type { MovieClipSeq } from "../../../core/clip/MovieClipSeq";
import { GapTimer } from "../../../core/timer/GapTimer";
import type { ClipData } from "../../../engine/ClipData";
import { EffectManager } from "../../../ui/effects/EffectManager";
import type { PackSkill } from "../../PackSkill";

/** Floats above a hero as long as he lives, and hits all enemies around him every second. */
export abstract class AHovering_Obj {
    kill = false;
    protected readonly seq = EffectManager.pool.pop<MovieClipSeq>("MovieClipSeq");
    protected readonly struck: BaseRole[] = [];
    private readonly timer = new GapTimer();

    /**
     * The constructor leaves the call of start to the subclass: the first hit comes at once, and
     * fields of the subclass are assigned only after super returns.
     */
    constructor(
        protected readonly skill: PackSkill,
        protected readonly hero: BaseRole,
    ) {}

    protected abstract follow(): void;
    protected abstract hit(): void;

    /** Starts with the first hit. */
    protected start(clip: ClipData | null): void {
        const { seq, skill } = this;
        seq.setSquences(clip);
        this.follow();
        skill.layer.front.addChild(seq);
        this.timer.startNow(1, skill.getParam(1), this.hit, this.setKill, this);
    }

    update(): void {
        if (this.hero.isDead) {
            this.setKill();
            return;
        }
        this.follow();
        this.timer.update();
    }

    setKill(): void {
        this.kill = true;
    }

    destroy(): void {
        this.seq.recyle();
        this.timer.destroy();
    }
}
