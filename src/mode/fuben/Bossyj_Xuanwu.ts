/*
 * A boss with two powers: a health trigger raises its physical resistance near the end of the
 * fight, and each attack has a slight chance to kill its target outright.
 */
import { BaseRole } from "../../battle/role/BaseRole";
import { HPTrigger } from "../../battle/role/HPTrigger";
import { Lang } from "../../config/Lang";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { Ink } from "../../engine/inks";
import { ModeText } from "../ModeText";
import { flashRed, smite } from "./smite";

/** Multiple of the full health: kills at once. */
const DEADLY = 10;

/** The tortoise, hard as stone when it is nearly beaten, and sometimes deadly. */
export class Bossyj_Xuanwu extends BaseRole {
    private readonly trigger = new HPTrigger(this, 0.15, this.harden, this);

    protected override updateAlive(): void {
        super.updateAlive();
        this.trigger.update();
    }

    protected override confirmAttack(): void {
        super.confirmAttack();
        // The target is checked first, so curTarget is read only while there is a target to
        // attack; the roll then succeeds about once in 100 attacks.
        if (!this.targetEnabled || !MathUtils.checkOdds(1)) return;
        smite(this.curTarget!, DEADLY);
        flashRed("SKILL_KILL");
    }

    private harden(): void {
        this.vo.extraRePhy.add(70);
        // Brings the resistance up to date with the 70 just added; nothing in this class takes
        // that bonus away again.
        this.vo.updateRePhy();
        this.word.addPop(Lang.load(ModeText.HARDENED), Ink.bad, 20);
        SoundManager.audio.play("SKILL_BUFF");
    }
}
