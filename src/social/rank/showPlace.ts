import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";

const MEDALS = 3;

/** A medal for the first three places, a number for the others. */
export function showPlace(place: number, medal: Image, number: Label): void {
    medal.visible = place <= MEDALS;
    number.visible = !medal.visible;
    if (medal.visible) medal.source = `LABEL_RANK${place}_png`;
    number.text = String(place);
}
