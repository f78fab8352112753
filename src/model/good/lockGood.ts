import { SaveMark } from "../../core/scene/SaveMark";
import type { GoodVO } from "./GoodVO";

/** Locked goods can neither be sold nor dismantled. */
export function lockGood(good: GoodVO, on: boolean): void {
    good.lock = on ? 1 : 0;
    SaveMark.instance.willSave = true;
}
