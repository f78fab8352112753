import { snum } from "../../core/snum";

const SOUNDS = ["", "AUDIO_WIN_TWEEN", "AUDIO_WIN_TWEEN", "AUDIO_DANGER", "AUDIO_ACHIEVE", "SKILL_BUFF_GOLD", "SKILL_BUFF_GOLD"];

/** What waits on a cell of the sea; the type is a `SeaEvent`. */
export class YhtxEventData {
    private readonly _type: snum;
    private readonly _index: snum;

    constructor(type: number, index: number) {
        this._type = new snum(type);
        this._index = new snum(index);
    }

    get type(): number {
        return this._type.v;
    }

    /** The cell. */
    get index(): number {
        return this._index.v;
    }

    get sound(): string {
        return SOUNDS[this.type];
    }
}
