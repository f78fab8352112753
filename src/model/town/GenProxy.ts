/*
 * Keeps progress for every configured errand and puts up to three of them on the board. The
 * `active` value ties this together: a draw sets it to 1, finishing on the board sets it to 2, and
 * the next reset clears it before drawing again. Errands that a discount completes are paid
 * through settle, which reset calls before it wipes their progress.
 */
import { Counter } from "../../config/ids/Counter";
import { Feature } from "../../config/ids/Feature";
import type { GenInforVO } from "../../config/town/GenInforVO";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { once, single } from "../../engine/single";
import { RewardUtils } from "../good/RewardUtils";
import type { RewardVO } from "../good/RewardVO";
import type { Holder } from "../Holder";
import { MarkProxy } from "../mark/MarkProxy";
import { readRecords } from "../records";
import { UnlockProxy } from "../unlock/UnlockProxy";
import { GenVO } from "./GenVO";

const BOARD = 3;

/** The errand board of the tavern: three errands at a time. */
export class GenProxy implements Holder {
    static get instance(): GenProxy {
        return single(GenProxy);
    }

    list: GenVO[] = [];

    constructor() {
        once(GenProxy);
    }

    /**
     * Builds new, empty errands, so the rows must be set before a save is loaded.
     */
    set configs(rows: GenInforVO[]) {
        this.list = rows.map(row => new GenVO(row));
    }

    startNew(): void {
        this.defaultAll();
        // A copy is passed because draw takes its picks out of the array that it gets.
        this.draw([...this.list]);
    }

    set loadData(section: string | null | undefined) {
        if (!section) {
            this.startNew();
            return;
        }
        // Errands without a saved record stay at zero, and records of unknown errands are skipped.
        this.defaultAll();
        for (const [id, finishNum, curNum, active] of readRecords(section)) {
            const task = this.getVO(id);
            task?.finishNum.setv(finishNum);
            task?.curNum.setv(curNum);
            task?.active.setv(active);
        }
    }

    get saveData(): string | null {
        if (!UnlockProxy.instance.isOpen(Feature.ERRANDS)) return null;
        return this.list.map(task => `${task.baseInfo.id}&${task.finishNum.v}&${task.curNum.v}&${task.active.v}`).join("|");
    }

    defaultAll(): void {
        for (const { finishNum, curNum, active } of this.list) for (const cell of [finishNum, curNum, active]) cell.setv(0);
    }

    /** Grants the rewards of tasks that became complete because affection or VIP level lowered their total. */
    settle(tasks = this.curList): RewardVO[] {
        // An errand that needs 10 and stands at 8 becomes complete when 20 percent off lowers its
        // total to 8; adding 0 then finishes and pays it. On the board this also sets `active` to
        // 2, which prevents a second payment. Off the board `active` stays 0, so a caller that
        // passes such errands must clear curNum afterwards, as reset does.
        const rewards = tasks.filter(task => task.isUnpaid).flatMap(task => task.addProcess(0) ?? []);
        if (rewards.length) RewardUtils.addMulti(rewards, false);
        return rewards;
    }

    /** Draws a new board; tasks already begun keep their progress. */
    reset(): void {
        // Has to come before the loop, which sets the count of complete errands to 0 and would
        // lose their unpaid rewards.
        this.settle(this.list);
        for (const task of this.list) {
            task.active.setv(0);
            if (task.curComplete) task.curNum.setv(0);
        }
        // Errands that reached their maximum leave the draw, so the board may hold fewer than
        // three.
        this.draw(this.list.filter(task => !task.isMaxFinish));
    }

    private draw(candidates: GenVO[]): void {
        for (let i = 0; i < BOARD && candidates.length; i++) ArrayUtils.randomOne(candidates, true).active.setv(1);
    }

    get curList(): GenVO[] {
        return this.list.filter(task => task.isActive);
    }

    /** There is a free collection left and a task to use it on. */
    get hasDot(): boolean {
        return !MarkProxy.instance.isFinish(Counter.ERRAND_RUNS) && this.list.some(task => !task.curComplete);
    }

    getVO(id: number): GenVO | null {
        return this.list.find(task => task.baseInfo.id === id) ?? null;
    }
}
