/*
 * Walks a clip from one random goal to the next while a timer repeatedly hurts the enemies around
 * its present position. Each update advances the animation, then the timer, then the movement, so
 * a hit uses the position from before that frame's step. When the time is up, smoke appears and
 * the kill flag is set; destroy releases the clip and the timer.
 */
import { Point, type PointData } from "pixi.js";
import { BattleManager } from "../../../battle/BattleManager";
import { SkillUtils } from "../../../battle/factory/SkillUtils";
import type { BaseRole } from "../../../battle/role/BaseRole";
import { TargetUtils } from "../../../battle/target/TargetUtils";
import type { HurtData } from "../../../battle/vo/HurtData";
import type { MovieClipSeq } from "../../../core/clip/MovieClipSeq";
import { AssetDict } from "../../../core/load/AssetDict";
import { SoundManager } from "../../../core/sound/SoundManager";
import { GapTimer } from "../../../core/timer/GapTimer";
import { MathUtils } from "../../../core/utils/MathUtils";
import type { ClipData } from "../../../engine/ClipData";
import { EffectManager } from "../../../ui/effects/EffectManager";
import type { PackSkill } from "../../PackSkill";

/** Pixels a frame. */
const SPEED = 1;

/** A toad that moves around the field: it hurts enemies nearby and may kill them at once. */
export class Du_Ha_Ma_Obj {
    kill = false;
    readonly seq = EffectManager.pool.pop<MovieClipSeq>("MovieClipSeq");
    readonly timer = new GapTimer();
    private readonly goal = new Point();
    /**
     * Handed to the target search on each hit, so that one array serves them all.
     */
    private readonly near: BaseRole[] = [];

    constructor(
        private readonly skill: PackSkill,
        { x, y }: PointData,
        private readonly poison: HurtData,
    ) {
        const field = BattleManager.instance;
        this.seq.setSquences(this.clip("main"));
        // The starting point is brought into the field first, as the place asked for may lie
        // outside it.
        this.seq.position.set(field.keepRectX(x), field.keepRectY(y));
        skill.layer.obj.addChild(this.seq);
        this.setGoal();
        this.timer.startNow(1, skill.getParam(2), this.hit, this.handleEnd, this);
    }

    private setGoal(): void {
        const { rect } = BattleManager.instance;
        this.goal.set(MathUtils.randRectX(rect), MathUtils.randRectY(rect));
    }

    update(): void {
        this.seq.update();
        this.timer.update();
        this.hop();
    }

    private hop(): void {
        const { seq, goal } = this;
        // Splits the step along the direction to the goal: a goal 3 right and 4 down moves the
        // clip by 0.6 and 0.8.
        const angle = Math.atan2(goal.y - seq.y, goal.x - seq.x);
        const step = SPEED * Math.cos(angle);
        seq.x += step;
        seq.y += SPEED * Math.sin(angle);
        seq.scale.x = step < 0 ? -1 : 1;
        // Compares squared distances, so 4 means within 2 pixels. The limit must not be smaller
        // than the step, or the toad could hop back and forth over its goal.
        if ((goal.x - seq.x) ** 2 + (goal.y - seq.y) ** 2 <= 4) this.setGoal();
    }

    private hit(): void {
        const { skill, seq, near } = this;
        const { back } = skill.layer;
        TargetUtils.ellipseCamp(skill.targetCamp, seq.position, skill.baseInfo.range, near);
        for (const unit of near) if (SkillUtils.isRightUnit(unit, skill)) this.bite(unit);
        if (near.length) SoundManager.audio.play("HIT_PUNCH");
        EffectManager.addMovieClip(this.clip("smoke"), seq.x, seq.y, back);
        SoundManager.audio.play("SKILL_TOAD");
    }

    private bite(unit: BaseRole): void {
        const { skill, poison } = this;
        const { curHP, maxHP } = unit.vo;
        EffectManager.addMovieClip(AssetDict.getHitSeq("SEQ_HIT_GREEN"), unit.x + unit.bodyX, unit.y + unit.bodyY, skill.layer.front);
        if (MathUtils.checkOdds(skill.getParam(2))) unit.setDirectHurt(100 * maxHP.v);
        else unit.countHurt((skill.getParam(1) * curHP.v) / 100, poison.type.v, poison.noDef);
    }

    private clip(name: string): ClipData | null {
        return AssetDict.getFac("SKILL510")?.clip(name) ?? null;
    }

    /**
     * Only the end of the timer brings the smoke; a direct call of setKill ends the toad without
     * it.
     */
    private handleEnd(): void {
        EffectManager.addMovieClip("SEQ_SMOKE", this.seq.x, this.seq.y, this.skill.layer.front);
        this.setKill();
    }

    setKill(): void {
        this.kill = true;
    }

    destroy(): void {
        this.seq.recyle();
        this.timer.destroy();
    }
}
