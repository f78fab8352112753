import { ASkill } from "./ASkill";

/** Does nothing itself; other skills of its owner do more when they find it. */
export class SeizeSkill extends ASkill {
    override execute(): void {}
}
