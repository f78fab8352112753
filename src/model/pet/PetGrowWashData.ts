import { snum } from "../../core/snum";

/** The result of a growth reroll, for the player to accept. */
export class PetGrowWashData {
    private readonly _quality: snum;
    private readonly _grow: snum;

    constructor(quality: number, grow: number) {
        this._quality = new snum(quality);
        this._grow = new snum(grow);
    }

    get quality(): number {
        return this._quality.v;
    }

    get grow(): number {
        return this._grow.v;
    }
}
