/*
 * Shows the panel for the guide's unlocked feature; its closing clears the news value, asks for a
 * save and runs the next command.
 */
import { SaveMark } from "../../core/scene/SaveMark";
import { UnlockShowPanel } from "../../home/unlock/UnlockShowPanel";
import { HellProxy } from "../../model/unlock/HellProxy";
import { AGuideCmd } from "./AGuideCmd";
import type { Guide_Unlock_Obj } from "./Guide_Unlock_Obj";

/** Announces the feature that has opened. */
export class Cmd_Show_Unlock_Tip extends AGuideCmd {
    /**
     * Made together with the command, before start, so it has to be destroyed even if the step is
     * never reached.
     */
    private readonly _panel = new UnlockShowPanel(this.handleClose, this);

    override start(): void {
        this._panel.initilize((this._handler!.obj as Guide_Unlock_Obj).info);
    }

    private handleClose(): void {
        HellProxy.instance.news.setv(0);
        SaveMark.instance.willSave = true;
        this._handler?.execNext();
    }

    override detroy(): void {
        this._panel.destroy();
        super.detroy();
    }
}
