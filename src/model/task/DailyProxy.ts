/*
 * Counts the tasks of the day up to their totals and turns finished ones into points, which
 * DailyBoxVO compares with the need of its chest. The points are derived from the counts on each
 * read, so only the counts are saved and a reset clears both.
 */
import type { DailyGoal } from "../../config/ids/Progress";
import type { DailyInforVO } from "../../config/progress/DailyInforVO";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { once, single } from "../../engine/single";
import type { Holder } from "../Holder";
import { VipProxy } from "../pay/VipProxy";
import { readRecords, writeValues } from "../records";
import { DailyVO } from "./DailyVO";

/** The tasks of the day and the points that they give. */
export class DailyProxy implements Holder {
    static get instance(): DailyProxy {
        return single(DailyProxy);
    }

    list: DailyVO[] = [];

    constructor() {
        once(DailyProxy);
    }

    set configs(rows: DailyInforVO[]) {
        this.list = rows.map(row => new DailyVO(row));
    }

    startNew(): void {
        for (const task of this.list) task.status.setv(0);
    }

    dailyRefresh(): void {
        this.startNew();
    }

    /**
     * Zeroes first, since tasks at 0 are missing from the save text and would keep their old
     * count. Counts are set directly, so loading a finished task pays no experience again.
     */
    set loadData(section: string | null | undefined) {
        this.startNew();
        for (const [id, status] of readRecords(section)) this.getVO(id)?.status.setv(status);
    }

    get saveData(): string {
        return writeValues(this.list, "status");
    }

    /** Reports that the task was done; its points count as VIP experience too. */
    addProcss(id: DailyGoal, count = 1): void {
        const task = this.getVO(id);
        // A finished task stops here, which keeps its experience from being paid twice before the
        // next reset.
        if (!task || task.isFinish) return;
        // Capped at the total: with a total of 3 and a status of 2, a count of 5 gives 3.
        task.status.setv(Math.min(task.status.v + count, task.baseInfo.total));
        if (!task.isFinish) return;
        VipProxy.instance.addExp(task.baseInfo.score);
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    /** Today's points. */
    get total(): number {
        return this.list.reduce((sum, task) => sum + (task.isFinish ? task.baseInfo.score : 0), 0);
    }

    getVO(id: number): DailyVO | null {
        return this.list.find(task => task.baseInfo.id === id) ?? null;
    }
}
