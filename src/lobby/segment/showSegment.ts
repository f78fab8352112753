import type { SegmentInforVO } from "../../config/arena/SegmentInforVO";
import { ConstData } from "../../core/ConstData";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";

/** A segment by its name and colour; who has none yet gets a dash. */
export function showSegment(label: Label, segment: SegmentInforVO | null): void {
    label.text = segment?.name ?? "---";
    label.textColor = segment ? ConstData.COLOR[segment.colorIndex] : Ink.plain;
}
