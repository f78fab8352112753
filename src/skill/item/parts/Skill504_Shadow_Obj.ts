/*
 * Sends a clip to a place, where it waits for an enemy soldier to come within reach. The first one
 * found is hidden and held under a hole, then returns in the camp of the hand. One timer serves
 * both phases: it first limits the wait, and seize starts it again for the hold. The kill flag
 * marks the end, and destroy releases what is left.
 */
import type { PointData } from "pixi.js";
import { ConstRole } from "../../../battle/ConstRole";
import { SkillUtils } from "../../../battle/factory/SkillUtils";
import { CampManager } from "../../../battle/manager/CampManager";
import type { BaseRole } from "../../../battle/role/BaseRole";
import type { MovieClipSeq } from "../../../core/clip/MovieClipSeq";
import { AssetDict } from "../../../core/load/AssetDict";
import { SoundManager } from "../../../core/sound/SoundManager";
import { FixTimer } from "../../../core/timer/FixTimer";
import { FilterUtils } from "../../../core/utils/FilterUtils";
import { Ease } from "../../../engine/Ease";
import { Tween } from "../../../engine/Tween";
import { EffectManager } from "../../../ui/effects/EffectManager";
import type { ASkillObj } from "../../ASkillObj";

/**
 * Pixels from the clip to the soldier, compared as squares to spare the root.
 */
const REACH = 30;
/** Seconds that it waits for a soldier, and seconds that it then holds him. */
const PATIENCE = 3;

/** A shadow hand: it catches one enemy soldier, who comes back in its own camp. */
export class Skill504_Shadow_Obj {
    kill = false;
    private readonly seq = EffectManager.pool.pop<MovieClipSeq>("MovieClipSeq");
    private readonly timer = new FixTimer();
    /**
     * Null while searching; once it is set, update stops looking, so the hand catches one soldier
     * at most.
     */
    private caught: BaseRole | null = null;

    constructor(
        private readonly hand: ASkillObj,
        from: PointData,
        to: PointData,
    ) {
        const { seq } = this;
        seq.setSquences(hand.clip("shadow"));
        seq.position.copyFrom(from);
        hand.layer.obj.addChild(seq);
        Tween.get(seq).to({ x: to.x, y: to.y }, 150, Ease.quadOut);
        this.timer.start(PATIENCE, this.setKill, this);
    }

    update(): void {
        this.timer.update();
        this.seq.update();
        // The timer may have set kill just above in this same frame; without the check an expired
        // hand could still seize somebody.
        if (!this.caught && !this.kill) this.search();
    }

    private search(): void {
        const { hand, seq } = this;
        // Takes the first match in list order, which need not be the nearest.
        for (const unit of CampManager.instance.list) {
            if (unit.camp === hand.camp || !unit.searchable || !SkillUtils.isRightUnit(unit, hand.skill)) continue;
            if ((unit.x - seq.x) ** 2 + (unit.y - seq.y) ** 2 >= REACH * REACH) continue;
            this.seize(unit);
            return;
        }
    }

    private seize(unit: BaseRole): void {
        const { hand, seq } = this;
        this.caught = unit;
        EffectManager.addMovieClip(AssetDict.getHitSeq("SEQ_HIT_GOLD"), unit.x, unit.centerY, hand.layer.front);
        SoundManager.audio.play("HIT_PUNCH");
        unit.view.body.visible = false;
        CampManager.instance.removeHatred(unit);
        unit.changeStatus(ConstRole.AI_VOID, false, true);
        // A catch can happen while the hand is still flying in; that tween would pull the hole
        // away from the soldier.
        Tween.removeTweens(seq);
        seq.position.copyFrom(unit.location);
        seq.setSquences(hand.clip("hole"));
        seq.scale.set(0);
        Tween.get(seq).to({ scale: 1 }, 150, Ease.backOut);
        // The hold gets its full time: a soldier caught after 2 seconds is released at 5, not at
        // 3.
        this.timer.start(PATIENCE, this.closeHole, this);
    }

    private closeHole(): void {
        Tween.get(this.seq)
            .to({ scale: 0 }, 150, Ease.backIn)
            .call(() => this.setKill());
        // The soldier returns while the hole is still shrinking, unless he was lost during the
        // hold.
        if (this.caught && !this.caught.isDeadKill) this.turn(this.caught);
    }

    /** Moves the soldier and his skills to the other camp. */
    private turn(unit: BaseRole): void {
        const { hand } = this;
        unit.camp = hand.camp;
        // Skills carry a camp of their own, which would otherwise still be the old one.
        for (const skill of unit.skill.list) skill.camp = hand.camp;
        // The old target was chosen for the former camp and may now be a friend.
        unit.curTarget = null;
        unit.view.headBar.initBarSkin(hand.camp);
        unit.changeStatus(ConstRole.AI_STAND, true, true);
        unit.view.body.visible = true;
        unit.setKillTime(hand.getParam(1));
        unit.view.hurtEffect.defaultFilter = FilterUtils.newColorFilter(0, 200, 50, 0.75);
        SoundManager.audio.play("SKILL_BUFF");
    }

    setKill(): void {
        this.kill = true;
    }

    destroy(): void {
        // The clip goes back for reuse, and a tween left running would keep changing it for its
        // next user.
        Tween.removeTweens(this.seq);
        this.seq.recyle();
        this.timer.destroy();
        this.caught = null;
    }
}
