import { ManaManager } from "../../battle/manager/ManaManager";
import { Buff } from "../../config/ids/Buff";
import { Layers } from "../../core/Layers";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffData } from "../buff/BuffData";
import { Skill_Run_Obj } from "../Skill_Run_Obj";

/** Hits all enemies, and may drain their mana. */
export class Skill155_Tai_Ping_Xian_Shu_Obj extends Skill_Run_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_BLUE", "HIT_BREAK");
        this.keep(this.addSeq(this.clip("whirl"), Layers.hw, Layers.hh, this.layer, this.facing, 2));
        this.keep(this.addSeq(this.clip("words"), Layers.hw, Layers.hh, this.layer, 1, 2));
        this.keep(new FixTimer()).start(1, this.pour, this);
        SoundManager.audio.play("SKILL_WATER_WIND");
    }

    private pour(): void {
        this.countHurt();
        this.give(this.heroes(this.camp), new BuffData(Buff.MAGIC_CRIT, this.getParam(2), [this.getParam(1)]));
        this.drain();
        this.setKill();
    }

    private drain(): void {
        const { targetCamp } = this;
        const odds = this.getParam(3);
        const share = this.getParam(4) * 0.01;
        for (const { skill } of this.heroes(targetCamp))
            if (MathUtils.checkOdds(odds)) skill.changeMana(-Math.floor(skill.curMana * share));
        const mana = ManaManager.instance;
        if (MathUtils.checkOdds(odds)) mana.change(targetCamp, -mana.getData(targetCamp).maxMP.v * share);
    }
}
