/*
 * Holds the chests and sums up their state for the lobby. The wins themselves stay in the counter
 * `DUEL_WINS`, which the chests read through `markWin`.
 */
import type { Duel_Box_Infor_VO } from "../../config/arena/Duel_Box_Infor_VO";
import { Counter } from "../../config/ids/Counter";
import { once, single } from "../../engine/single";
import { AClaimHolder } from "../AClaimHolder";
import { MarkProxy } from "../mark/MarkProxy";
import type { MarkVO } from "../mark/MarkVO";
import { DuelBoxVO } from "./DuelBoxVO";

/** The chests for duels won today. */
export class DuelBoxProxy extends AClaimHolder<Duel_Box_Infor_VO, DuelBoxVO> {
    static get instance(): DuelBoxProxy {
        return single(DuelBoxProxy);
    }

    protected override readonly untouched = "";

    constructor() {
        super(DuelBoxVO);
        once(DuelBoxProxy);
    }

    dailyRefresh(): void {
        this.startNew();
    }

    get markWin(): MarkVO {
        return MarkProxy.instance.row(Counter.DUEL_WINS);
    }

    get canGet(): boolean {
        return this.list.some(box => !box.hasGet && box.canGet);
    }

    /**
     * Also true while the list is empty.
     */
    get isAllGet(): boolean {
        return this.list.every(box => box.hasGet);
    }

    /**
     * The wins that the last chest asks for. Needs a filled list whose ids rise, as only the last
     * entry is looked at.
     */
    get maxWinNum(): number {
        return this.list[this.list.length - 1].baseInfo.id;
    }
}
