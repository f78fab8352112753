/*
 * Kills by overwhelming direct damage instead of setting a dead state, then shows a word and plays
 * a sound.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { Lang } from "../../config/Lang";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import { SkillText } from "../SkillText";

/** Kills a unit at once. */
export function strikeDead(unit: BaseRole): void {
    // Far above what a unit can have left: a maximum of 500 gives 5000.
    unit.setDirectHurt(10 * unit.vo.maxHP.v);
    unit.word.addPop(Lang.load(SkillText.STRUCK_DEAD), Ink.lack);
    SoundManager.audio.play("SKILL_KILL");
}
