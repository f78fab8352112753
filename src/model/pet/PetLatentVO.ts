import type { PetLatentInforVO } from "../../config/pet/PetLatentInforVO";
import { row } from "../../config/row";
import { snum } from "../../core/snum";
import { AttUtils } from "../hero/AttUtils";

/** A place for a latent attribute of a pet. */
export class PetLatentVO {
    private readonly _index: snum;
    /** Row of the attribute; 0 while the place is closed. */
    readonly curID = new snum();
    readonly curValue = new snum();

    constructor(index: number) {
        this._index = new snum(index);
    }

    get index(): number {
        return this._index.v;
    }

    get isOpen(): boolean {
        return this.curID.v > 0;
    }

    get info(): PetLatentInforVO {
        return row("pet_latent", this.curID.v);
    }

    get attStr(): string {
        return AttUtils.format(this.info.attID, this.curValue.v, "+", this.info.isPer);
    }
}
