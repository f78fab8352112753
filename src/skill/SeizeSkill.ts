import { ASkill } from "./ASkill";

/** Has no effect itself, but strengthens other skills of its owner. */
export class SeizeSkill extends ASkill {
    override execute(): void {}
}
