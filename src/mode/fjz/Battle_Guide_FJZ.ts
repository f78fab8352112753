import { FjzHelpPanel } from "../../lobby/fuben/FjzHelpPanel";
import { Battle_FJZ } from "./Battle_FJZ";

/** The first ambush begins with its rules. */
export class Battle_Guide_FJZ extends Battle_FJZ {
    private readonly help = new FjzHelpPanel(true);

    override initilize(): void {
        super.initilize();
        // Runs one frame, so that everything is in place behind the window.
        this.update();
        this.help.show();
    }

    override destroy(): void {
        super.destroy();
        this.help.destroy();
    }
}
