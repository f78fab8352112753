/*
 * Supplies the parts of a wash that concern flairs: the view, the draw and the window for the
 * result. The flow between them is inherited from `PetWashPanel`.
 */
import type { snum } from "../../core/snum";
import { washFlairs } from "../../model/pet/growPet";
import { PetFlairResultPanel } from "./PetFlairResultPanel";
import { PetFlairUI } from "./PetFlairUI";
import { PetWashPanel } from "./PetWashPanel";

/** Rerolls the four flairs of a pet. */
export class PetFlairPanel extends PetWashPanel<PetFlairUI, snum[]> {
    protected override readonly view = PetFlairUI;

    protected newResult(): PetFlairResultPanel {
        return new PetFlairResultPanel(this);
    }

    protected draw(): snum[] | null {
        // Null instead of flairs is passed on as it is.
        return washFlairs(this.pet);
    }
}
