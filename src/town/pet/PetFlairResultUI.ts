import { Lang } from "../../config/Lang";
import type { snum } from "../../core/snum";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { PetGameVO } from "../../model/pet/PetGameVO";
import { flairsOf } from "./flairsOf";
import { PetWashResultUI } from "./PetWashResultUI";

export class PetFlairResultUI extends PetWashResultUI<snum[]> {
    constructor() {
        super("PET_FLAIR_RESULT_UI");
    }

    initilize(pet: PetGameVO, drawn: snum[]): void {
        const old = flairsOf(pet);
        this.txtOld.textFlow = old.map(({ v }, i) => line(i, v, "ffff00")).join("\n");
        this.txtNew.textFlow = drawn.map(({ v }, i) => line(i, v, v >= old[i].v ? "99ff00" : "ff6600")).join("\n");
    }
}

const line = (index: number, value: number, colour: string): string => `${Lang.PET_FLAIR_NAME[index]}：${TxtUtils.setColor(value, colour)}`;
