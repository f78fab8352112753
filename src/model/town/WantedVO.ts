import { Lang } from "../../config/Lang";
import type { WantedInforVO } from "../../config/progress/WantedInforVO";
import { CoreText } from "../../core/CoreText";
import { snum } from "../../core/snum";
import { MathUtils } from "../../core/utils/MathUtils";
import { GoodProxy } from "../good/GoodProxy";
import { RewardVO } from "../good/RewardVO";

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
        return this.baseInfo.needGood ? GoodProxy.instance.row(this.goodID).name : Lang.getContent(CoreText.MINUTES);
    }

    addProcess(minutes: number): void {
        this.process.setv(Math.min(this.process.v + minutes, this.baseInfo.total));
    }

    /** Hands in the goods and lets the heroes go. */
    handleFinish(): void {
        this.status.setv(2);
        this.teamArr = [];
        if (this.baseInfo.needGood) GoodProxy.instance.useItem(this.goodID, this.baseInfo.total, true);
    }

    /** Some of the good while it is still short, at least the given number. */
    dropGoods(least = 1): RewardVO[] {
        const missing = this.baseInfo.total - this.owned;
        return missing > 0 ? [new RewardVO(this.goodID, MathUtils.randomIntWithMax(least, missing))] : [];
    }

    private get goodID(): number {
        return this.baseInfo.getArg(0);
    }

    private get owned(): number {
        return GoodProxy.instance.getNum(this.goodID);
    }
}
