import { Counter } from "../../config/ids/Counter";
import { Dungeon } from "../../config/ids/Dungeon";
import { Task } from "../../config/ids/Mission";
import { TaskGoal } from "../../config/ids/Progress";
import type { TaskInforVO } from "../../config/progress/TaskInforVO";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { snum } from "../../core/snum";
import { once, single } from "../../engine/single";
import { MissionProxy } from "../campaign/MissionProxy";
import { FubenProxy } from "../fuben/FubenProxy";
import type { Holder } from "../Holder";
import { HeroProxy } from "../hero/HeroProxy";
import { LordProxy } from "../lord/LordProxy";
import { MarkProxy } from "../mark/MarkProxy";
import { readIDs } from "../records";
import { HellProxy } from "../unlock/HellProxy";
import { DailyBoxProxy } from "./DailyBoxProxy";

/** Tasks that the player's state shows as done, by function type; all others are marked. */
const LIVE: Record<number, ((task: TaskInforVO) => boolean) | undefined> = {
    [TaskGoal.HELL_FLOOR]: task => HellProxy.instance.isFinish(task.funcArg),
    [TaskGoal.TALENT]: () => LordProxy.instance.vo.talent.hasLearned,
    [TaskGoal.DAILY_CHEST]: () => DailyBoxProxy.instance.hasGetOne,
    [TaskGoal.TROOPS_TRAINED]: () => HeroProxy.instance.hasTrained,
    [TaskGoal.QUIZ]: () => FubenProxy.instance.getVO(Dungeon.SZQR).curNum.v > 0,
    [TaskGoal.ESCORT]: () => MarkProxy.instance.getValue(Counter.ESCORTS) > 0,
    [TaskGoal.MISSION]: task => !!MissionProxy.instance.getVO(task.funcArg)?.isComplete,
};

/** The main chain of tasks, which leads through the game one by one. */
export class TaskProxy implements Holder {
    static get instance(): TaskProxy {
        return single(TaskProxy);
    }

    configs: TaskInforVO[] = [];
    /** 1 once the current task was marked as done. */
    readonly status = new snum();
    private curID: number = Task.FIRST;

    constructor() {
        once(TaskProxy);
    }

    /** Null when the chain has ended, also by a task that the game no longer has. */
    get curTaskInfo(): TaskInforVO | null {
        return this.getInfo(this.curID);
    }

    /** The last row of the chain is no task. */
    get isEnd(): boolean {
        const task = this.curTaskInfo;
        return !task || !this.getInfo(task.nextID);
    }

    startNew(): void {
        this.curID = Task.FIRST;
        this.status.setv(0);
    }

    set loadData(section: string | null | undefined) {
        this.startNew();
        if (!section) return;
        const [id, status = 0] = readIDs(section);
        this.curID = id;
        this.status.setv(status);
    }

    get saveData(): string {
        return `${this.curID}&${this.status.v}`;
    }

    setFinish(type: TaskGoal): void {
        if (this.curTaskInfo?.funcType === type) this.status.setv(1);
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    get isComplete(): boolean {
        const task = this.curTaskInfo;
        if (!task) return false;
        return LIVE[task.funcType]?.(task) ?? this.status.v >= 1;
    }

    handleNext(): void {
        this.curID = this.curTaskInfo?.nextID ?? this.curID;
        this.status.setv(0);
    }

    getInfo(id: number): TaskInforVO | null {
        return this.configs.find(task => task.id === id) ?? null;
    }
}
