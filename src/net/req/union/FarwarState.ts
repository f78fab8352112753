import { FarwarProxy } from "../../../model/union/FarwarProxy";

/** Where the guild's war stands: who fights each stage, and the stages that are won. */
export interface FarwarState {
    lock: string[];
    finish: number[];
}

export function keepFarwarState({ lock, finish }: FarwarState): void {
    FarwarProxy.instance.updateLock(lock);
    FarwarProxy.instance.updateFinish(finish);
}
