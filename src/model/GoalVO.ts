import { snum } from "../core/snum";
import { ClaimVO } from "./ClaimVO";
import { readRecords } from "./records";

interface GoalRow {
    id: number;
    funcType: number;
    total: number;
}

/** Something to be done a number of times, for a reward. */
export class GoalVO<Row extends GoalRow = GoalRow> extends ClaimVO<Row> {
    readonly amount = new snum();

    addProcess(count: number): void {
        const sum = this.amount.v + count;
        const { total } = this.baseInfo;
        this.amount.setv(Math.min(sum, total));
        if (sum >= total) this.announce();
    }

    get curAmount(): number {
        return this.amount.v;
    }

    get isComplete(): boolean {
        return this.curAmount >= this.baseInfo.total;
    }

    /** Whether the reward can be claimed now. */
    override get canGet(): boolean {
        return !this.hasGet && this.isComplete;
    }

    /** Shows a message when the goal is reached. */
    protected announce(): void {}
}

export function writeGoals(list: readonly GoalVO[]): string {
    return list.map(({ baseInfo, amount, status }) => `${baseInfo.id}&${amount.v}&${status.v}`).join("|");
}

/** Resets all goals, then gives those in the text their progress. */
export function readGoals(list: readonly GoalVO[], text?: string | null): void {
    const saved = new Map(readRecords(text).map(([id, amount, status]) => [id, [amount, status]]));
    for (const goal of list) {
        const [amount = 0, status = 0] = saved.get(goal.baseInfo.id) ?? [];
        goal.amount.setv(amount);
        goal.status.setv(status);
    }
}

/** Adds to all open goals of this type. */
export function countGoals(list: readonly GoalVO[], funcType: number, count = 1): void {
    for (const goal of list) if (goal.baseInfo.funcType === funcType && !goal.hasGet && !goal.isComplete) goal.addProcess(count);
}
