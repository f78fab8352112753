/*
 * Joins the view that compares growth with `takeGrowth`, the function for accepting it; the rest
 * is inherited.
 */
import { takeGrowth } from "../../model/pet/growPet";
import type { PetGrowWashData } from "../../model/pet/PetGrowWashData";
import { PetGrowResultUI } from "./PetGrowResultUI";
import { PetWashResultPanel } from "./PetWashResultPanel";

export class PetGrowResultPanel extends PetWashResultPanel<PetGrowWashData> {
    protected override readonly view = PetGrowResultUI;
    protected override readonly take = takeGrowth;
}
