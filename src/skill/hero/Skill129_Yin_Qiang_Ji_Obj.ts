/*
 * Throws spears from the caster, four towards the sides at creation and then one on each timer
 * tick, to a random point above or below the field. When a spear hits an enemy hero, confirmHurt
 * also places a copy of the caster beside him, up to a limit for the whole cast. The skill ends at
 * the first update after the caster's death.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { LoopTimer } from "../../core/timer/LoopTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffData } from "../buff/BuffData";
import { isHero } from "../isHero";
import { Skill_Run_Obj } from "../Skill_Run_Obj";
import { createShadow } from "./parts/createShadow";
import { Yin_Qiang_Ji_Obj } from "./parts/Yin_Qiang_Ji_Obj";

/**
 * The four spears thrown at creation count too, so the timer adds 20.
 */
const SPEARS = 24;
const SHADOWS = 10;
/** Pixels that the spears fly beyond the field. */
const BEYOND = 80;

/** Spears fly in all directions, mostly forward; each enemy hero hit creates a copy of the caster. */
export class Skill129_Yin_Qiang_Ji_Obj extends Skill_Run_Obj {
    private readonly timer = new LoopTimer();
    private spears = 0;
    private shadows = 0;

    protected override overCreate(): void {
        const { caster, layer } = this;
        this.setHit("SEQ_HIT_GOLD", "HIT_PUNCH");
        this.hitback = this.getParam(1);
        caster.buff.add(new BuffData(Buff.ATTACK, this.getParam(3), [this.getParam(2)]));
        this.throwTo(-BEYOND, caster.y);
        this.throwTo(layer.obj.width, caster.y);
        this.throwTo(caster.x, -BEYOND);
        this.throwTo(caster.x, layer.obj.height + BEYOND);
        this.keep(this.timer).start(0.1, this.throwNext, this);
    }

    private throwNext(): void {
        const { caster, facing, layer } = this;
        const { width, height } = layer.obj;
        let [left, right] = [-BEYOND, width];
        // On success the range shrinks to the side the caster faces, but never below half the
        // field: facing right at x = 700 on a field 1000 wide, left becomes 500, and at x = 300 it
        // becomes 300.
        if (MathUtils.checkOdds(65)) {
            if (facing > 0) left = Math.min(caster.x, width / 2);
            else right = Math.max(caster.x, width / 2);
        }
        this.throwTo(MathUtils.randomIntWithMax(left, right), MathUtils.checkOdds(50) ? -BEYOND : height + BEYOND);
        // throwTo has already counted the spear just thrown, so the timer stops right after the
        // last one.
        if (this.spears >= SPEARS) this.timer.stop();
    }

    private throwTo(x: number, y: number): void {
        const { caster, layer } = this;
        const spear = this.keep(new Yin_Qiang_Ji_Obj(this));
        spear.show(this.clip(), caster.x, caster.centerY, layer.front);
        spear.setPos(x, y, 10);
        this.spears++;
        SoundManager.audio.play("SKILL_YIN_QIANG_JI");
    }

    override confirmHurt(target: BaseRole): void {
        // Mirrors are left out, so that hitting a copy does not create a further copy.
        if (isHero(target) && !target.bool.isMirror) this.createFenShen(target.x - target.view.scale * target.width, target.y);
        super.confirmHurt(target);
    }

    createFenShen(x: number, y: number): void {
        if (this.shadows >= SHADOWS) return;
        this.shadows++;
        createShadow(this, x, y);
        SoundManager.audio.play("SKILL_FEN_SHEN");
    }

    override update(): void {
        if (this.caster.isDead) this.setKill();
        else super.update();
    }
}
