/*
 * Shared by the enter, win and finish requests, so that they store the war state alike.
 */
import { FarwarProxy } from "../../../model/union/FarwarProxy";
import type { FarwarState } from "../../api/union";

export function keepFarwarState({ lock, finish }: FarwarState): void {
    FarwarProxy.instance.updateLock(lock);
    FarwarProxy.instance.updateFinish(finish);
}
