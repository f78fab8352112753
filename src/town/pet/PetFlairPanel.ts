import { snum } from "../../core/snum";
import { MathUtils } from "../../core/utils/MathUtils";
import type { NeedVO } from "../../model/good/NeedVO";
import { flairsOf } from "./flairsOf";
import { PetFlairResultPanel } from "./PetFlairResultPanel";
import { PetFlairUI } from "./PetFlairUI";
import { PetWashPanel } from "./PetWashPanel";

/** Draws the four flairs of a pet anew. */
export class PetFlairPanel extends PetWashPanel<PetFlairUI, snum[]> {
    protected newView(): PetFlairUI {
        return new PetFlairUI();
    }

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
