import type { BaseRole } from "../../battle/role/BaseRole";
import { Lang } from "../../config/Lang";
import { SoundManager } from "../../core/sound/SoundManager";
import { SkillText } from "../SkillText";

/** One stroke, and that was that. */
export function strikeDead(unit: BaseRole): void {
    unit.setDirectHurt(10 * unit.vo.maxHP.v);
    unit.word.addPop(Lang.load(SkillText.STRUCK_DEAD), 0xff6600);
    SoundManager.audio.play("SKILL_KILL");
}
