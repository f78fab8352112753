/*
 * Builds one task object per config row and keeps the day's progress in these objects, which
 * loadData fills and saveData writes back. Other code reports steps through addProcess, and each
 * new day starts the list afresh.
 */
import type { UnionGoal } from "../../config/ids/Progress";
import type { UnionTaskInforVO } from "../../config/union/UnionTaskInforVO";
import { once, single } from "../../engine/single";
import { countGoals, readGoals, writeGoals } from "../GoalVO";
import type { Holder } from "../Holder";
import { LordProxy } from "../lord/LordProxy";
import { UnionTaskVO } from "./UnionTaskVO";

/** The daily tasks of the guild's members. */
export class UnionTaskProxy implements Holder {
    static get instance(): UnionTaskProxy {
        return single(UnionTaskProxy);
    }

    list: UnionTaskVO[] = [];

    constructor() {
        once(UnionTaskProxy);
    }

    set configs(rows: UnionTaskInforVO[]) {
        // Replaces the task objects, so the rows must be set before loadData: progress read
        // earlier would stay on the old objects.
        this.list = rows.map(row => new UnionTaskVO(row));
    }

    startNew(): void {
        readGoals(this.list);
    }

    dailyRefresh(): void {
        this.startNew();
    }

    set loadData(section: string | null | undefined) {
        readGoals(this.list, section);
    }

    get saveData(): string {
        return writeGoals(this.list);
    }

    /**
     * Steps made outside a guild are dropped, not kept for a later membership.
     */
    addProcess(funcType: UnionGoal, count = 1): void {
        if (LordProxy.instance.vo.isUnion) countGoals(this.list, funcType, count);
    }

    get hasDot(): boolean {
        return this.list.some(task => task.canGet);
    }

    getVO(id: number): UnionTaskVO | null {
        return this.list.find(task => task.baseInfo.id === id) ?? null;
    }
}
