import { SkillUtils } from "../../battle/factory/SkillUtils";
import type { BaseRole } from "../../battle/role/BaseRole";
import { Buff } from "../../config/ids/Buff";
import { Lang } from "../../config/Lang";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import { Ink } from "../../engine/inks";
import { BuffData } from "../buff/BuffData";
import { Skill_Run_Obj } from "../Skill_Run_Obj";
import { SkillText } from "../SkillText";
import { scatter } from "./parts/scatter";
import type { Skill157_Ming_Fu_You_Hun } from "./Skill157_Ming_Fu_You_Hun";

/** Hits all enemies, may remove harmful buffs from friendly units, and adds a ghost that follows the hero. */
export class Skill157_Ming_Fu_You_Hun_Obj extends Skill_Run_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_BLUE");
        this.hurtData.buffs.push(new BuffData(Buff.MAGIC_DEFENCE_CUT, this.getParam(2), [this.getParam(1)]));
        for (let i = 0; i < 20; i++) scatter(this.clip("main"), this.layer.obj);
        this.keep(new FixTimer()).start(0.6, this.haunt, this);
        this.keep(new FixTimer()).start(0.9);
        SoundManager.audio.play("SKILL_BUFF");
    }

    private haunt(): void {
        if (this.collectTargets().length) this.sound = "SKILL_KILL";
        this.countHurt();
        for (const friend of SkillUtils.allFriends(this.skill)) if (MathUtils.checkOdds(this.getParam(3))) wash(friend);
        if (!this.caster.isDead) (this.skill as Skill157_Ming_Fu_You_Hun).addGhost();
    }
}

function wash({ buff, word }: BaseRole): void {
    if (!buff.hasBad) return;
    word.addPop(Lang.load(SkillText.CURSES_GONE), Ink.good);
    buff.removeAll(true);
}
