import { ArrayUtils } from "../core/utils/ArrayUtils";
import { once, single } from "../engine/single";
import { Lang } from "./Lang";

/** Hands out the loading tips, each once before any comes again. */
export class TipWord {
    static get instance(): TipWord {
        return single(TipWord);
    }

    private rest: string[] = [];

    constructor() {
        once(TipWord);
    }

    get randomTip(): string {
        if (this.rest.length === 0) this.rest = [...Lang.TIPS];
        return ArrayUtils.randomOne(this.rest, true) ?? "";
    }
}
