/*
 * Lays out the pause view of the tower with two options side by side.
 */
import { Setting } from "../../config/ids/Setting";
import { AOptionPauseUI } from "../../mission/screen/AOptionPauseUI";

const WIDTH = 156;

export class HellPauseUI extends AOptionPauseUI {
    constructor() {
        super("HELL_PAUSE_UI", [Setting.HELL_AUTO_SKILLS, Setting.DAMAGE_NUMBERS]);
        this.options.forEach((option, i) => {
            option.resize(WIDTH, option.height);
            // The first option lands at x 310, the second at 520.
            option.position.set(310 + 210 * i, 194);
        });
    }
}
