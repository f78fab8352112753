/*
 * Sets the pet's present flairs against the drawn ones, a line for each. Both lists are paired by
 * index and must have the same order.
 */
import { Lang } from "../../config/Lang";
import type { snum } from "../../core/snum";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { flairsOf } from "../../model/pet/flairsOf";
import type { PetGameVO } from "../../model/pet/PetGameVO";
import { PetWashResultUI } from "./PetWashResultUI";

export class PetFlairResultUI extends PetWashResultUI<snum[]> {
    constructor() {
        super("PET_FLAIR_RESULT_UI");
    }

    initilize(pet: PetGameVO, drawn: snum[]): void {
        const old = flairsOf(pet);
        this.txtOld.textFlow = old.map(({ v }, i) => line(i, v, Ink.accent)).join("\n");
        // An equal value counts as good: against an old 600, 600 is good and 599 is lacking.
        this.txtNew.textFlow = drawn.map(({ v }, i) => line(i, v, v >= old[i].v ? Ink.good : Ink.lack)).join("\n");
    }
}

const line = (index: number, value: number, colour: Ink): string => `${Lang.PET_FLAIR_NAME[index]}：${TxtUtils.setColor(value, colour)}`;
