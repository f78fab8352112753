/*
 * A boss that sends out short-lived copies as its health falls. Four health triggers share one
 * callback, and each copy keeps a reference to this boss so that its death can heal it.
 */
import { BaseRole } from "../../battle/role/BaseRole";
import { HPTrigger } from "../../battle/role/HPTrigger";
import type { BattleVO } from "../../battle/vo/BattleVO";
import { SoundManager } from "../../core/sound/SoundManager";
import { Bossyj_Qinglong_Mirror } from "./Bossyj_Qinglong_Mirror";
import { comeUp } from "./comeUp";
import { copyUnit } from "./copyUnit";

const COPIES = 2;
const COPY_SECONDS = 30;

/** The dragon, who sends out copies at each fifth of its health. */
export class Bossyj_Qinglong extends BaseRole {
    private triggers: HPTrigger[];

    constructor(camp: number, vo: BattleVO) {
        super(camp, vo);
        this.triggers = [0.2, 0.4, 0.6, 0.8].map(share => new HPTrigger(this, share, this.sendCopies, this));
    }

    protected override updateAlive(): void {
        super.updateAlive();
        // All four are checked in the same update, so a drop from 70 to 30 percent passes two
        // shares at once and can bring four copies.
        for (const trigger of this.triggers) trigger.update();
    }

    private sendCopies(): void {
        for (let i = 0; i < COPIES; i++) {
            // With 20000 full health a copy gets 1000, and half of the current attack.
            const copy = new Bossyj_Qinglong_Mirror(this.camp, copyUnit(this, 0.05, 0.5), this);
            comeUp(copy);
            copy.setKillTime(COPY_SECONDS);
        }
        SoundManager.audio.play("SKILL_FEN_SHEN");
    }

    override destroy(): void {
        super.destroy();
        // A later update would then find no triggers to run.
        this.triggers = [];
    }
}
