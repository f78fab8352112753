import { snum } from "../../core/snum";
import { MathUtils } from "../../core/utils/MathUtils";
import type { NeedVO } from "../../model/good/NeedVO";
import { flairsOf } from "./flairsOf";
import { PetFlairResultPanel } from "./PetFlairResultPanel";
import { PetFlairUI } from "./PetFlairUI";
import { PetWashPanel } from "./PetWashPanel";

/** Rerolls the four flairs of a pet. */
export class PetFlairPanel extends PetWashPanel<PetFlairUI, snum[]> {
    protected override readonly view = PetFlairUI;

    protected newResult(): PetFlairResultPanel {
        return new PetFlairResultPanel(this);
    }

    protected get needs(): NeedVO[] {
        return this.pet.petInfo.flairNeeds;
    }

    protected prepare(): () => snum[] {
        return () => flairsOf(this.pet).map(() => new snum(MathUtils.randomIntWithMax(100, 1000)));
    }
}
