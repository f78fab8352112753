/*
 * Poisons the units hit and stays alive after its clip has ended, to pass the poison on when one
 * of them dies. confirmHurt puts each survivor in watched and listens for its death, and infect
 * then poisons the units around it for half the time. Those are not added to watched. update
 * removes killed units and ends the skill when none are left.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { RoleEvent } from "../../battle/role/RoleEvent";
import { TargetUtils } from "../../battle/target/TargetUtils";
import { Buff } from "../../config/ids/Buff";
import { Lang } from "../../config/Lang";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";
import { SkillText } from "../SkillText";

/** Poison that spreads to units around when a poisoned one dies; lasts until all targets are dead. */
export class Skill136_Zuan_Gu_Shi_Sui_Obj extends Skill_Seq_Obj {
    private readonly watched: BaseRole[] = [];
    private spread!: BuffData;
    private played = false;

    protected override overCreate(): void {
        const seconds = this.getParam(2);
        this.setHit(this.clip("hit"), "HIT_PUNCH");
        this.hurtData.buffs.push(new BuffData(Buff.POISONED, seconds, [1]));
        this.spread = new BuffData(Buff.POISONED, 0.5 * seconds, [1]);
        this.createSeq(this.clip("main"), this.layer.obj, [10]);
        SoundManager.audio.play("SKILL_ZUAN_GU");
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        if (target.isDead) return;
        this.watched.push(target);
        target.on(RoleEvent.DEAD, this.infect, this);
    }

    private infect(_data: null, dead: BaseRole): void {
        // A unit whose poison ran out before its death infects nobody.
        if (!dead.buff.isExist(Buff.POISONED)) return;
        for (const unit of TargetUtils.ellipseCamp(this.targetCamp, dead.location, 100)) {
            if (unit.buff.isExist(Buff.POISONED)) continue;
            unit.buff.add(this.spread);
            unit.word.addPop(Lang.load(SkillText.POISON_SPREAD), Ink.accent);
        }
    }

    protected override handleComplete(): void {
        // super is not called: the end of the skill is left to update, which waits until watched
        // is empty.
        this.seq.visible = false;
        this.played = true;
    }

    override update(): void {
        super.update();
        if (!this.played) return;
        const { watched } = this;
        // Going backwards keeps the indexes of the entries still to be visited valid while splice
        // removes others.
        for (let i = watched.length - 1; i >= 0; i--) if (watched[i].kill) this.leave(watched.splice(i, 1)[0]);
        if (!watched.length) this.setKill();
    }

    private leave(unit: BaseRole): void {
        unit.off(RoleEvent.DEAD, this.infect, this);
    }

    override destroy(): void {
        super.destroy();
        // Units can outlive the skill, and a listener left on them would call infect on a
        // destroyed object.
        for (const unit of this.watched) this.leave(unit);
    }
}
