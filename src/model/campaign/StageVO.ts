import type { StageInforVO } from "../../config/campaign/StageInforVO";
import { row } from "../../config/row";
import { snum } from "../../core/snum";
import type { RewardVO } from "../good/RewardVO";

/** The lord's success in one battle of the campaign or of the realms. */
export abstract class StageVO<Row extends StageInforVO = StageInforVO> {
    /** At least 1 once it was won. */
    readonly status = new snum();
    /** The best result. */
    readonly starNum = new snum();
    /** Set by the map for battles that are too far ahead. */
    isDanger = false;

    constructor(readonly baseInfo: Row) {}

    protected abstract getOther(id: number): StageVO | null;
    /** What a battle or a swept run costs. */
    abstract get energy(): number;

    get isComplete(): boolean {
        return this.status.v >= 1;
    }

    get starFinish(): boolean {
        return this.starNum.v >= 3;
    }

    get isOpen(): boolean {
        return this.isFirst || this.hasOpener(stage => stage.isComplete);
    }

    /** Whether the map shows it, which it does one step before the battle is unlocked. */
    get isNextOpen(): boolean {
        return this.isFirst || this.hasOpener(stage => stage.isOpen);
    }

    get isLarge(): boolean {
        return this.baseInfo.isLarge;
    }

    /** The star conditions, one a line. */
    get starStr(): string {
        return this.baseInfo.starArr.map(need => row("mission_star", need.id.v).getDes(need)).join("\n");
    }

    /** The experience of the next victory, for the lord and for each hero; the first one is worth more. */
    get lesson(): readonly snum[] {
        const { expOne, expMulti } = this.baseInfo;
        return (this.isComplete && expMulti) || expOne;
    }

    /** Counts fights for tasks, whatever their result. */
    countFights(_amount: number): void {}

    /** Goods for wanted tasks that a sweep brings. */
    findWanted(): RewardVO[] {
        return [];
    }

    complete(): void {
        this.status.setv(1);
    }

    addStar(stars: number): void {
        if (stars > this.starNum.v) this.starNum.setv(stars);
    }

    private get isFirst(): boolean {
        return this.baseInfo.openArr[0].v <= 0;
    }

    private hasOpener(test: (stage: StageVO) => boolean): boolean {
        return this.baseInfo.openArr.some(id => {
            const stage = this.getOther(id.v);
            return !!stage && test(stage);
        });
    }
}
