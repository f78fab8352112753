import { MathUtils } from "../core/utils/MathUtils";
import { AGrailSkill } from "./AGrailSkill";

/** A passive skill of a pet. */
export abstract class APetTalentSkill extends AGrailSkill {
    abstract override execute(arg: unknown): void;

    /** Draws with the first parameter as the chance; on success the skill's name pops up. */
    protected succeeds(): boolean {
        const lucky = MathUtils.checkOdds(this.getParam(0));
        if (lucky) this.showName();
        return lucky;
    }
}
