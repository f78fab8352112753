import { Lang } from "../../config/Lang";
import type { EscortInforVO } from "../../config/town/EscortInforVO";
import { ConstData } from "../../core/ConstData";
import type { Label } from "../../engine/Label";

/** How much of which cargo, in the colour of its worth. */
export function showEscortName(label: Label, { level, name }: EscortInforVO): void {
    label.text = Lang.ESCORT_LEVEL_NAME[level] + name;
    label.textColor = ConstData.COLOR[level + 2];
}
