/*
 * Manages packs whose first parameter is their kind, which decides both when their purchases are
 * cleared and which list they appear in.
 */
import { TimeProxy } from "../../net/clock/TimeProxy";
import type { IndentVO } from "../good/IndentVO";
import { Indent_Data_Handler } from "./Indent_Data_Handler";

/** The limited packs, which come back each day, week or month. */
export class Cheap_Data_Handler extends Indent_Data_Handler {
    set loadData(text: string) {
        this.startNew();
        this.readList(text);
    }

    get saveData(): string {
        return this.writeList();
    }

    override dailyRefresh(): void {
        const { isNextWeek, isNextMonth } = TimeProxy.instance;
        // Indexed by kind: 1 is cleared at each refresh, 2 and 3 only when TimeProxy reports a new
        // week or month, and 0 not at all.
        const isNew = [false, true, isNextWeek, isNextMonth];
        for (const pack of this.list) if (isNew[pack.baseInfo.getParam(0)]) pack.status.setv(0);
    }

    /** 1 daily, 2 weekly, 3 monthly packs. */
    getList(kind: number): IndentVO[] {
        return this.list.filter(pack => pack.baseInfo.getParam(0) === kind);
    }
}
