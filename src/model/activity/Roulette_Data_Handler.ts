/*
 * Runs a wheel of eight prizes, each of which can be won once until the daily refresh clears them
 * all. A spin is paid for first, then draws among the prizes not yet taken, marks the winner and
 * grants it. It needs at least one prize left, which isAllGet tells beforehand.
 */
import { DefineData } from "../../config/DefineData";
import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { ActiveTimeHandler } from "../../config/pay/ActiveTimeHandler";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { GoodUtils } from "../good/GoodUtils";
import { RewardUtils } from "../good/RewardUtils";
import { MarkProxy } from "../mark/MarkProxy";
import { readRecords } from "../records";
import { RouletteVO } from "./RouletteVO";

/** The daily roulette: each of its eight prizes once a day. */
export class Roulette_Data_Handler extends ActiveTimeHandler {
    readonly list = ArrayUtils.createNumArr(8).map(id => new RouletteVO(id));

    startNew(): void {
        for (const slot of this.list) slot.status.setv(0);
    }

    dailyRefresh(): void {
        this.startNew();
    }

    getVO(id: number): RouletteVO | null {
        // The id serves as the position in the list; one outside it gives null.
        return this.list[id] ?? null;
    }

    /** Pays for a spin, the free ones first, and gives one of the prizes left; null when there is no money for it. */
    spin(): RouletteVO | null {
        const free = MarkProxy.instance.row(Counter.FREE_ROULETTE);
        // Ingots are touched only when the free spins are finished. Returning here, before the
        // draw, leaves the prizes as they were.
        if (!free.isFinish) free.add();
        else if (!GoodUtils.checkUse(Good.INGOT, DefineData.ROULETTE_PRICE.v)) return null;
        const slot = ArrayUtils.randomOne(this.list.filter(one => !one.hasGet));
        slot.status.setv(1);
        RewardUtils.addMulti([slot.rewardVO], false);
        return slot;
    }

    get isAllGet(): boolean {
        return this.list.every(slot => slot.hasGet);
    }

    override get saveData(): string {
        // Only taken prizes are written: with 2 and 5 taken the text is 2&1|5&1. Loading sets just
        // those, so the others must have been reset before.
        return this.list
            .filter(slot => slot.hasGet)
            .map(slot => `${slot.id}&${slot.status.v}`)
            .join("|");
    }

    override set loadData(text: string) {
        for (const [id, status] of readRecords(text)) this.getVO(id)?.status.setv(status);
    }
}
