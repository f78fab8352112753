import { type Container, Texture } from "pixi.js";
import type { MovieClipSeq } from "../core/clip/MovieClipSeq";
import { ClipData } from "../engine/ClipData";
import { EffectManager } from "../ui/effects/EffectManager";
import { Skill_Hurt_Obj } from "./Skill_Hurt_Obj";

/** An effect with one animation: it hits at the marked frames, and ends with the clip. */
export class Skill_Seq_Obj extends Skill_Hurt_Obj {
    protected readonly seq = EffectManager.pool.pop<MovieClipSeq>("MovieClipSeq");

    constructor() {
        super();
        this.seq.on("mark", this.handleProcess, this);
        this.seq.on("complete", this.handleComplete, this);
    }

    /** Null plays the first clip of the skill's own atlas. */
    protected createSeq(clip: ClipData | null, parent: Container | null, frames: readonly number[], direction = 1, scale = 1): void {
        const { seq, _center, layer } = this;
        parent?.addChild(seq);
        seq.position.copyFrom(_center);
        seq.scale.set(scale * direction, scale);
        seq.setSquences(clip ?? this.clip() ?? unseen(frames), false, frames);
        if (this.skill.hurtData && this.hurtData.isCrit)
            EffectManager.addPopImage("IMG_WORD_CRIT_MAG_png", seq.x, seq.y - seq.height / 2, layer.tip, 300);
    }

    protected handleProcess(_frame: number): void {
        this.countHurt();
    }

    protected handleComplete(): void {
        this.setKill();
    }

    override update(): void {
        super.update();
        this.seq.update();
    }

    override destroy(): void {
        super.destroy();
        this.seq.off("mark", this.handleProcess, this);
        this.seq.off("complete", this.handleComplete, this);
        this.seq.recyle();
    }
}

/** An invisible clip in place of one that is not loaded, so that the hits come at the same time. */
export function unseen(frames: readonly number[]): ClipData {
    return new ClipData(Array.from({ length: Math.max(10, ...frames) + 2 }, () => Texture.EMPTY));
}
