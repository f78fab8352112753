import type { snum } from "../../core/snum";
import { flairsOf } from "../../model/pet/flairsOf";
import type { PetGameVO } from "../../model/pet/PetGameVO";
import { PetFlairResultUI } from "./PetFlairResultUI";
import { PetWashResultPanel } from "./PetWashResultPanel";

export class PetFlairResultPanel extends PetWashResultPanel<snum[]> {
    protected override readonly view = PetFlairResultUI;

    protected take(pet: PetGameVO, drawn: snum[]): void {
        flairsOf(pet).forEach((flair, i) => {
            flair.setv(drawn[i].v);
        });
    }
}
