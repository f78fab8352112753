/*
 * Lets a guide run a list of command strings: run hands them to a new handler and starts the
 * first, and destroying the guide ends the handler too.
 */
import { AGuideObj } from "./AGuideObj";
import { Cmd_Guide_Handler } from "./Cmd_Guide_Handler";

/** A guide that runs a script, command by command. */
export class AScript_Guide_Obj extends AGuideObj {
    private _handler: Cmd_Guide_Handler | null = null;

    protected run(script: readonly string[]): void {
        this._handler = new Cmd_Guide_Handler(this);
        this._handler.initilize(script);
        this._handler.execute();
    }

    override destroy(): void {
        this._handler?.destroy();
        this._handler = null;
        super.destroy();
    }
}
