import { DefineData } from "../../config/DefineData";
import { Counter } from "../../config/ids/Counter";
import { Dungeon } from "../../config/ids/Dungeon";
import { Feature } from "../../config/ids/Feature";
import { Good } from "../../config/ids/Good";
import { Task } from "../../config/ids/Mission";
import { TaskGoal } from "../../config/ids/Progress";
import type { TaskInforVO } from "../../config/progress/TaskInforVO";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { snum } from "../../core/snum";
import { once, single } from "../../engine/single";
import { MissionProxy } from "../campaign/MissionProxy";
import { FubenProxy } from "../fuben/FubenProxy";
import { GoodUtils } from "../good/GoodUtils";
import { RewardUtils } from "../good/RewardUtils";
import type { Holder } from "../Holder";
import { HeroProxy } from "../hero/HeroProxy";
import { LordProxy } from "../lord/LordProxy";
import { MarkProxy } from "../mark/MarkProxy";
import { readIDs } from "../records";
import { HellProxy } from "../unlock/HellProxy";
import { UnlockProxy } from "../unlock/UnlockProxy";
import { DailyBoxProxy } from "./DailyBoxProxy";

/** Tasks completed by the player's state, by function type; some are also marked in `status`, as a daily reset clears that state. */
const LIVE: Record<number, ((task: TaskInforVO) => boolean) | undefined> = {
    [TaskGoal.HELL_FLOOR]: task => HellProxy.instance.isFinish(task.funcArg),
    [TaskGoal.TALENT]: () => LordProxy.instance.vo.talent.hasLearned,
    [TaskGoal.DIVINE_OPENED]: () => MarkProxy.instance.isFinish(Counter.FIRST_TEN_DRAW),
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
    /** How many tasks are marked as done: the current one, and the next if its deed came before the reward was claimed. */
    readonly status = new snum();
    private curID: number = Task.FIRST;

    constructor() {
        once(TaskProxy);
    }

    /** Null at the end of the chain, and for a saved task that no longer exists. */
    get curTaskInfo(): TaskInforVO | null {
        return this.getInfo(this.curID);
    }

    /**
     * The step to which newcomers are led: the current task, but before that new heroes, by recruiting a defeated general
     * or by an affordable ten-draw.
     */
    get nextStep(): TaskInforVO | null {
        const { captive } = MissionProxy.instance;
        const back = captive && this.configs.find(task => task.funcType === TaskGoal.MISSION && task.funcArg === captive.baseInfo.id);
        if (back) return back;
        const canDraw =
            UnlockProxy.instance.isOpen(Feature.PAYMENT) &&
            !MarkProxy.instance.isFinish(Counter.FIRST_TEN_DRAW) &&
            !GoodUtils.isLack(Good.INGOT, DefineData.DIVINE_BUY_TEN.v);
        const visit = canDraw && this.configs.find(({ funcType }) => funcType === TaskGoal.DIVINE_OPENED);
        if (visit) return visit;
        let step = this.curTaskInfo;
        while (step && this.isDone(step)) step = this.getInfo(step.nextID);
        return step;
    }

    /** The last row only marks the end of the chain. */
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
        const task = this.curTaskInfo;
        if (task?.funcType === type && !this.status.v) this.status.setv(1);
        else if (task && this.isComplete && this.getInfo(task.nextID)?.funcType === type) this.status.setv(2);
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    get isComplete(): boolean {
        const task = this.curTaskInfo;
        return !!task && this.isDone(task);
    }

    private isDone(task: TaskInforVO): boolean {
        const marked = [this.curID, this.curTaskInfo?.nextID].slice(0, this.status.v);
        return marked.includes(task.id) || !!LIVE[task.funcType]?.(task);
    }

    /** Claims the reward of the current task and goes on to the next one; false when it is not complete. */
    claim(): boolean {
        const task = this.curTaskInfo;
        if (!task || this.isEnd || !this.isComplete) return false;
        this.handleNext();
        RewardUtils.addMulti(task.rewardArr, true);
        return true;
    }

    handleNext(): void {
        this.curID = this.curTaskInfo?.nextID ?? this.curID;
        this.status.setv(Math.max(0, this.status.v - 1));
    }

    getInfo(id: number): TaskInforVO | null {
        return this.configs.find(task => task.id === id) ?? null;
    }
}
