import { SaveMark } from "../../core/scene/SaveMark";
import type { GoodVO } from "./GoodVO";

/** What is locked can neither be sold nor taken apart by mistake. */
export function lockGood(good: GoodVO, on: boolean): void {
    good.lock = on ? 1 : 0;
    SaveMark.instance.willSave = true;
}
