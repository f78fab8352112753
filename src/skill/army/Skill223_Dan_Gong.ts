import { GainSkill } from "./GainSkill";

/** Quicker shots. */
export class Skill223_Dan_Gong extends GainSkill {
    protected override readonly buffs = [100];
    protected override readonly sound = null;
}
