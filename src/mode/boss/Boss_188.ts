/*
 * Rolls two independent chances when a blow is sharpened: one summons a short-lived weak copy of
 * the boss, the other makes that blow ignore defence. The constructor gives him his skill, and
 * COPY holds the numbers that trigger_fenshen hands on.
 */
import type { BattleVO } from "../../battle/vo/BattleVO";
import type { HurtData } from "../../battle/vo/HurtData";
import { SoundManager } from "../../core/sound/SoundManager";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { comeUp } from "../fuben/comeUp";
import { weakCopy } from "../weakCopy";
import { Base_Yao_Show_Wang } from "./Base_Yao_Show_Wang";

const SKILL = { id: 903, level: 7 };
/** Chances at each attack, in percent. */
const ODDS = { copy: 3, pierce: 5 };
const COPY = { health: 0.01, attack: 0.5, seconds: 10 };

/** 蚩尤: his attacks may create copies of him or ignore defence. */
export class Boss_188 extends Base_Yao_Show_Wang {
    constructor(vo: BattleVO) {
        super(vo);
        this.skill.create(SKILL.id, SKILL.level);
    }

    protected override sharpen(blow: HurtData): void {
        // The two rolls are separate, so one blow can do both: 3% of 5% is 0.15% of the blows.
        if (MathUtils.checkOdds(ODDS.copy)) this.trigger_fenshen();
        if (MathUtils.checkOdds(ODDS.pierce)) blow.noDef = true;
    }

    trigger_fenshen(): void {
        // The copy is built from the base class and so never runs the rolls above.
        const copy = new Base_Yao_Show_Wang(weakCopy(this, COPY.health, COPY.attack));
        copy.view.hurtEffect.defaultFilter = FilterUtils.newColorFilter(0, 50, 200, 0.75);
        comeUp(copy);
        copy.setKillTime(COPY.seconds);
        SoundManager.audio.play("SKILL_FEN_SHEN");
    }
}
