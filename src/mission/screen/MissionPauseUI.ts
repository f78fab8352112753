/*
 * Hands the base class a fixed list of setting ids, then stacks the options in one column and ties
 * a help tip to a button.
 */
import { Setting } from "../../config/ids/Setting";
import { Lang } from "../../config/Lang";
import type { Image } from "../../engine/Image";
import { HelpTip } from "../../ui/tips/HelpTip";
import { MissionText } from "../MissionText";
import { AOptionPauseUI } from "./AOptionPauseUI";

const OPTIONS = [Setting.QUICK_WAVES, Setting.PAUSE_FOR_ORDERS, Setting.AUTO_SKILLS, Setting.AUTO_CHALLENGE, Setting.DAMAGE_NUMBERS];

export class MissionPauseUI extends AOptionPauseUI {
    declare readonly btnHelp: Image;

    constructor() {
        super("MISSION_PAUSE_UI", OPTIONS);
        HelpTip.create(this.btnHelp, Lang.load(MissionText.OPTIONS_HELP));
        // Rows are 48 apart: the third option, with i = 2, lands at y = 173 + 96 = 269.
        this.options.forEach((option, i) => {
            option.position.set(296, 173 + 48 * i);
        });
    }
}
