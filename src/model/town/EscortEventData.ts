import { Lang } from "../../config/Lang";
import { snum } from "../../core/snum";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { ModelText } from "../ModelText";
import { roadTime } from "./roadTime";

/** Something that happens to an escort on the road. */
export class EscortEventData {
    /** The percentage of the reward that is lost, 0 when all goes well. */
    readonly per: snum;

    constructor(
        /** Index of its text. */
        readonly index: number,
        /** Seconds after the start at which it happens. */
        readonly time: number,
        per: number,
    ) {
        this.per = new snum(per);
    }

    get str(): string {
        const time = `${roadTime(this.time)}：`;
        if (this.per.v <= 0) return TxtUtils.setColor(time + Lang.ESCORT_OK_TIP[this.index], Ink.plain);
        return TxtUtils.setColor(time + Lang.ESCORT_LOST_TIP[this.index] + Lang.load(ModelText.GOODS_LOST, null, this.per.v), Ink.accent);
    }
}
