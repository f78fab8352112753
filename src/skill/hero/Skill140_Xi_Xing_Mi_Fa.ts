/*
 * Holds at most one marked unit and heals the owner if that unit dies while marked. add sets the
 * mark, listens for the death and starts the timer; the mark ends through drop, called by the
 * timer or by drink after the cure. update keeps the seq at the marked unit's place and hides it
 * while there is none.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { RoleEvent } from "../../battle/role/RoleEvent";
import type { SkillInforVO } from "../../config/hero/SkillInforVO";
import type { MovieClipSeq } from "../../core/clip/MovieClipSeq";
import { AssetDict } from "../../core/load/AssetDict";
import { FixTimer } from "../../core/timer/FixTimer";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ActiveSkill } from "../ActiveSkill";

/** Marks one enemy; his death within a limited time heals the hero. */
export class Skill140_Xi_Xing_Mi_Fa extends ActiveSkill {
    private readonly clips = AssetDict.getFac("SKILL140");
    private readonly timer = new FixTimer();
    private readonly seq = EffectManager.pool.pop<MovieClipSeq>("MovieClipSeq");
    private marked: BaseRole | null = null;

    constructor(info: SkillInforVO) {
        super(info);
        this.seq.setSquences(this.clips?.clip("buff") ?? null);
        this.seq.visible = false;
        this.layer.back.addChild(this.seq);
    }

    add(unit: BaseRole): void {
        // The old listener must go first, or the death of a unit marked earlier would still heal
        // the owner.
        this.drop();
        this.marked = unit;
        unit.on(RoleEvent.DEAD, this.drink, this);
        this.timer.start(this.getParam(1), this.drop, this);
    }

    private drop(): void {
        // Without a mark nothing happens here, so drop can be called again at no harm.
        this.marked?.off(RoleEvent.DEAD, this.drink, this);
        this.marked = null;
    }

    private drink(_data: null, victim: BaseRole): void {
        const { owner } = this;
        if (!owner || owner.isDead) return;
        // A victim with 2000 maximum HP and a parameter of 10 gives a cure of 200.
        owner.setCure(victim.vo.maxHP.v * this.getParam(2) * 0.01, false);
        this.drop();
        EffectManager.addMovieClip(this.clips?.clip("cure") ?? null, 0, 0, owner.view.frontContainer);
    }

    override update(): void {
        super.update();
        this.timer.update();
        const { marked, seq } = this;
        seq.visible = marked !== null;
        if (!marked) return;
        seq.position.copyFrom(marked.location);
        seq.update();
    }

    override destroy(): void {
        super.destroy();
        this.drop();
        this.timer.destroy();
        this.seq.recyle();
    }
}
