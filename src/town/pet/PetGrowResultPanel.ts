import type { PetGameVO } from "../../model/pet/PetGameVO";
import type { PetGrowWashData } from "../../model/pet/PetGrowWashData";
import { PetGrowResultUI } from "./PetGrowResultUI";
import { PetWashResultPanel } from "./PetWashResultPanel";

export class PetGrowResultPanel extends PetWashResultPanel<PetGrowWashData> {
    protected override readonly view = PetGrowResultUI;

    protected take(pet: PetGameVO, { quality, grow }: PetGrowWashData): void {
        pet.quality.setv(quality);
        pet.grow.setv(grow);
    }
}
