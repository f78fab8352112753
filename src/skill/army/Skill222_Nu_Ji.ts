import { GainSkill } from "./GainSkill";

/** More critical blows. */
export class Skill222_Nu_Ji extends GainSkill {
    protected override readonly buffs = [107];
}
