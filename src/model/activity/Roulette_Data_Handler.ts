import { ActiveTimeHandler } from "../../config/pay/ActiveTimeHandler";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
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
        return this.list[id] ?? null;
    }

    get isAllGet(): boolean {
        return this.list.every(slot => slot.hasGet);
    }

    override get saveData(): string {
        return this.list
            .filter(slot => slot.hasGet)
            .map(slot => `${slot.id}&${slot.status.v}`)
            .join("|");
    }

    override set loadData(text: string) {
        for (const [id, status] of readRecords(text)) this.getVO(id)?.status.setv(status);
    }
}
