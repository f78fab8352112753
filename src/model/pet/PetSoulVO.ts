import type { PetSoulInforVO } from "../../config/pet/PetSoulInforVO";
import { snum } from "../../core/snum";

/** How far a pet has raised one of its souls. */
export class PetSoulVO {
    readonly level = new snum();

    constructor(readonly baseInfo: PetSoulInforVO) {}

    get curValue(): number {
        return this.baseInfo.getAttValue(this.level.v);
    }

    get isMaxLevel(): boolean {
        return this.level.v >= this.baseInfo.attList.length;
    }
}
