/*
 * Supplies the parts of a wash that concern quality and growth. `draw` works on the pet the window
 * shows, and the result goes to the panel from `newResult`.
 */
import { washGrowth } from "../../model/pet/growPet";
import type { PetGrowWashData } from "../../model/pet/PetGrowWashData";
import { PetGrowResultPanel } from "./PetGrowResultPanel";
import { PetGrowUI } from "./PetGrowUI";
import { PetWashPanel } from "./PetWashPanel";

/** Rerolls quality and growth of a pet. */
export class PetGrowPanel extends PetWashPanel<PetGrowUI, PetGrowWashData> {
    protected override readonly view = PetGrowUI;

    protected newResult(): PetGrowResultPanel {
        return new PetGrowResultPanel(this);
    }

    protected draw(): PetGrowWashData | null {
        // Null is passed on when there is no draw.
        return washGrowth(this.pet);
    }
}
