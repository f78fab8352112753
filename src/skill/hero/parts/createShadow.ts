import { ConstRole } from "../../../battle/ConstRole";
import { RoleFactory } from "../../../battle/factory/RoleFactory";
import type { ASkillObj } from "../../ASkillObj";
import { likeness } from "./likeness";

/** Creates a copy of the hero. The skill's parameters 4 to 6 are its attack and health in percent, and its time in seconds. */
export function createShadow({ camp, caster, skill }: ASkillObj, x: number, y: number): void {
    const attack = caster.vo.curATK.v * skill.getParam(4) * 0.01;
    const vo = likeness(caster, skill.getParam(5), attack, caster.vo.baseInfo, caster.vo.skinInfo.id);
    RoleFactory.createMirror(camp, vo, x, y, ConstRole.AI_STAND, skill.getParam(6));
}
