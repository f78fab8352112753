import { Privilege } from "../../config/ids/Privilege";
import type { Drop } from "../../config/ids/Reward";
import { VipProxy } from "../pay/VipProxy";
import { FubenNumVO } from "./FubenNumVO";

/** Right answers that earn the better drop. */
const BANDS = [0, 4, 6, 8, 10];

/** The quiz. */
export class SZQR_FubenVO extends FubenNumVO {
    /** What may be won, rows of drops; the better ones come later. */
    get dropIDs(): Drop[] {
        return BANDS.map((_, i) => this.getDropID(i + 1));
    }

    getDropID(index: number): Drop {
        return this.baseInfo.getArg(index);
    }

    /** Which of the drops so many right answers earn, from 1. */
    getDropIndex(score: number): number {
        return BANDS.filter(from => score >= from).length;
    }

    override get maxEnterNum(): number {
        return super.maxEnterNum + VipProxy.instance.getParam(Privilege.QUIZ_ENTRIES);
    }
}
