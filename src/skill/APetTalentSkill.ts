import { MathUtils } from "../core/utils/MathUtils";
import { AGrailSkill } from "./AGrailSkill";

/** What a pet is good at. */
export abstract class APetTalentSkill extends AGrailSkill {
    abstract override execute(arg: unknown): void;

    /** The chance is the level's first number; its name shows when it comes off. */
    protected succeeds(): boolean {
        const lucky = MathUtils.checkOdds(this.getParam(0));
        if (lucky) this.showName();
        return lucky;
    }
}
