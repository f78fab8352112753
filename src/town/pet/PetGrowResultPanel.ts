import type { PetGameVO } from "../../model/pet/PetGameVO";
import { PetGrowResultUI } from "./PetGrowResultUI";
import type { PetGrowWashData } from "./PetGrowWashData";
import { PetWashResultPanel } from "./PetWashResultPanel";

export class PetGrowResultPanel extends PetWashResultPanel<PetGrowWashData> {
    protected override readonly view = PetGrowResultUI;

    protected take(pet: PetGameVO, { quality, grow }: PetGrowWashData): void {
        pet.quality.setv(quality);
        pet.grow.setv(grow);
    }
}
