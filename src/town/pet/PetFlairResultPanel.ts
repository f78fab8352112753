/*
 * Joins the view that compares flairs with `takeFlairs`, the function for accepting them; the rest
 * is inherited.
 */
import type { snum } from "../../core/snum";
import { takeFlairs } from "../../model/pet/growPet";
import { PetFlairResultUI } from "./PetFlairResultUI";
import { PetWashResultPanel } from "./PetWashResultPanel";

export class PetFlairResultPanel extends PetWashResultPanel<snum[]> {
    protected override readonly view = PetFlairResultUI;
    protected override readonly take = takeFlairs;
}
