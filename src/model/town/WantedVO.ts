import { TaskGoal } from "../../config/ids/Progress";
import { Lang } from "../../config/Lang";
import type { WantedInforVO } from "../../config/progress/WantedInforVO";
import { CoreText } from "../../core/CoreText";
import { SaveMark } from "../../core/scene/SaveMark";
import { snum } from "../../core/snum";
import { MathUtils } from "../../core/utils/MathUtils";
import { GoodProxy } from "../good/GoodProxy";
import { RewardUtils } from "../good/RewardUtils";
import { RewardVO } from "../good/RewardVO";
import { VassalProxy } from "../hero/VassalProxy";
import { TaskProxy } from "../task/TaskProxy";

/** Row, status, minutes run, heroes sent. */
export type WantedRecord = [id: number, status: number, process: number, team: number[]];

/** A task on the wanted board. */
export class WantedVO {
    /** 0 waiting, 1 accepted, 2 claimed. */
    readonly status = new snum();
    /** The minutes that a timed task has run. */
    readonly process = new snum();
    teamArr: number[] = [];

    constructor(readonly baseInfo: WantedInforVO) {}

    set loadData([, status, process, team]: WantedRecord) {
        this.status.setv(status);
        this.process.setv(process);
        this.teamArr = [...team];
    }

    get saveData(): WantedRecord {
        return [this.baseInfo.id, this.status.v, this.process.v, this.teamArr];
    }

    get curProcess(): number {
        return Math.min(this.baseInfo.total, this.baseInfo.needGood ? this.owned : this.process.v);
    }

    get isComplete(): boolean {
        return this.curProcess >= this.baseInfo.total;
    }

    /** The good to collect, or the unit of time. */
    get processName(): string {
        return this.baseInfo.needGood ? GoodProxy.instance.row(this.baseInfo.goodID).name : Lang.getContent(CoreText.MINUTES);
    }

    addProcess(minutes: number): void {
        this.process.setv(Math.min(this.process.v + minutes, this.baseInfo.total));
    }

    get isWaiting(): boolean {
        return this.status.v <= 0;
    }

    /** Accepts the task. A timed one needs free vassals, and fails if there are too few. */
    accept(): boolean {
        const { needTime, vassals } = this.baseInfo;
        const needed = needTime ? vassals : 0;
        if (!this.isWaiting || VassalProxy.instance.freeNum < needed) return false;
        if (needed) this.teamArr = VassalProxy.instance.collectList(needed).map(({ roleInfo }) => roleInfo.id);
        this.status.setv(1);
        SaveMark.instance.willSave = true;
        return true;
    }

    /** Takes the reward of a finished task, once. */
    claim(): boolean {
        if (!this.isComplete || this.status.v >= 2) return false;
        this.handleFinish();
        TaskProxy.instance.setFinish(TaskGoal.WANTED);
        RewardUtils.addMulti(this.baseInfo.rewardArr, true);
        return true;
    }

    /** Removes the goods, and frees the vassals. */
    handleFinish(): void {
        this.status.setv(2);
        this.teamArr = [];
        if (this.baseInfo.needGood) GoodProxy.instance.useItem(this.baseInfo.goodID, this.baseInfo.total, true);
    }

    /** Drops some of the good, at least `least`, until there are enough. */
    dropGoods(least = 1): RewardVO[] {
        const missing = this.baseInfo.total - this.owned;
        return missing > 0 ? [new RewardVO(this.baseInfo.goodID, MathUtils.randomIntWithMax(least, missing))] : [];
    }

    private get owned(): number {
        return GoodProxy.instance.getNum(this.baseInfo.goodID);
    }
}
