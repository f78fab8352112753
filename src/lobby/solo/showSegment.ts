import { ConstData } from "../../core/ConstData";
import type { Label } from "../../engine/Label";
import { SoloProxy } from "../../model/duel/SoloProxy";

/** A segment of the ladder by its name and colour; who has none yet gets a dash. */
export function showSegment(label: Label, id: number): void {
    const segment = SoloProxy.instance.getInfo(id);
    label.text = segment?.name ?? "---";
    label.textColor = segment ? ConstData.COLOR[segment.colorIndex] : 0xffffff;
}
