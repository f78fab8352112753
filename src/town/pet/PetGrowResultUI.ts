/*
 * Writes present and drawn growth through the same `growText`, so that the two can be compared.
 */
import type { PetGameVO } from "../../model/pet/PetGameVO";
import type { PetGrowWashData } from "../../model/pet/PetGrowWashData";
import { growText } from "./growText";
import { PetWashResultUI } from "./PetWashResultUI";

export class PetGrowResultUI extends PetWashResultUI<PetGrowWashData> {
    constructor() {
        super("PET_GROW_RESULT_UI");
    }

    initilize({ quality, grow, isVar }: PetGameVO, drawn: PetGrowWashData): void {
        this.txtOld.textFlow = growText(quality.v, grow.v, isVar.v > 0);
        // The drawn side uses the pet's own `isVar`, since the draw brings quality and growth
        // alone.
        this.txtNew.textFlow = growText(drawn.quality, drawn.grow, isVar.v > 0);
    }
}
