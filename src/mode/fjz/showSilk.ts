import type { Container } from "pixi.js";
import { ConstData } from "../../core/ConstData";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { FjzGoodVO } from "./FjzGoodVO";

/** Shows a silk in its slot, or that the slot is free. */
export function showSilk(silk: FjzGoodVO | null, none: Container, frame: Image, label: Label): void {
    none.visible = !silk;
    frame.source = `GOOD_COLOR_KUANG${silk?.quality ?? 0}_png`;
    label.text = silk?.name ?? "";
    if (silk) label.textColor = ConstData.COLOR[silk.quality];
}
