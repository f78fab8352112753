import { snum } from "../../core/snum";

/** A hero in the team of a rival, as the board shows him. */
export class RivalHeroData {
    private readonly _id: snum;

    constructor(
        id: number,
        readonly star: number,
        readonly br: number,
        readonly skinID: number,
    ) {
        this._id = new snum(id);
    }

    get id(): number {
        return this._id.v;
    }
}
