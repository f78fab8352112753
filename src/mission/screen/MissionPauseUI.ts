import { Lang } from "../../config/Lang";
import type { Image } from "../../engine/Image";
import { StringTip } from "../../ui/tips/StringTip";
import { AOptionPauseUI } from "./AOptionPauseUI";

const OPTIONS = [2, 3, 4, 5, 6];
const HELP = 543;

export class MissionPauseUI extends AOptionPauseUI {
    declare readonly btnHelp: Image;

    constructor() {
        super("MISSION_PAUSE_UI", OPTIONS);
        StringTip.create(this.btnHelp, Lang.load(HELP));
        this.options.forEach((option, i) => {
            option.position.set(296, 173 + 48 * i);
        });
    }
}
