/*
 * Opens the dialogue and goes on with the script when its end is reported.
 */
import { DialogFrame } from "../../ui/frames/DialogFrame";
import { AGuideCmd } from "./AGuideCmd";

/** Lets people speak: id of the dialogue. */
export class Cmd_Show_Dialog extends AGuideCmd {
    private _open = false;

    override start(): void {
        this._open = true;
        DialogFrame.instance.create(this.getNum(1), this.handleEnd, this);
    }

    private handleEnd(): void {
        this._handler?.execNext();
    }

    override detroy(): void {
        // Commands still waiting in the list are destroyed too, and must not close a dialogue they
        // never opened.
        if (this._open) DialogFrame.instance.destroy();
        this._open = false;
        super.detroy();
    }
}
