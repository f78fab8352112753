/*
 * Works out an area's stars, completion and unlocking from its battles on every read; only the
 * claimed boxes are stored. A subclass supplies the battles and the lookup of other areas.
 */
import type { StarAreaInforVO } from "../../config/campaign/StarAreaInforVO";
import { snum } from "../../core/snum";
import type { StageVO } from "./StageVO";

/** An area whose battles earn stars for three boxes. */
export abstract class StarAreaVO<Row extends StarAreaInforVO = StarAreaInforVO> {
    /**
     * These three must stand above boxes, whose initializer collects the same cells.
     */
    readonly statusOne = new snum();
    readonly statusTwo = new snum();
    readonly statusThree = new snum();
    /** The same values by index of the box: 1 once claimed. */
    protected readonly boxes = [this.statusOne, this.statusTwo, this.statusThree];

    constructor(readonly baseInfo: Row) {}

    protected abstract getOther(id: number): StarAreaVO | null;
    protected abstract get stages(): readonly StageVO[];

    /** The saved values, in this order. */
    get cells(): readonly snum[] {
        return this.boxes;
    }

    get isOpen(): boolean {
        const { openID } = this.baseInfo;
        // An area without a predecessor is open from the start; otherwise all battles of the
        // predecessor must be won, whatever their stars.
        return openID <= 0 || !!this.getOther(openID)?.isFinish;
    }

    get isFinish(): boolean {
        // Also true for an area without battles.
        return this.stages.every(stage => stage.isComplete);
    }

    get curStarNum(): number {
        return this.stages.reduce((sum, stage) => sum + stage.starNum.v, 0);
    }

    get maxStarNum(): number {
        return 3 * this.stages.length;
    }

    starComplete(box: number): boolean {
        // Tells only whether the stars suffice; starHasGet tells whether the box was already
        // claimed.
        return this.curStarNum >= this.baseInfo.getNeed(box);
    }

    starHasGet(box: number): boolean {
        return this.boxes[box].v >= 1;
    }

    setStarGet(box: number): void {
        this.boxes[box].setv(1);
    }

    get isAllBoxGet(): boolean {
        return this.boxes.every(box => box.v >= 1);
    }
}
