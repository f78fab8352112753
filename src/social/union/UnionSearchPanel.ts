/*
 * Turns the typed guild id into a number and sends it as an application; on success the form is
 * set up anew and not closed here.
 */
import { ask } from "../../net/ask";
import { Union_Addapply_Req } from "../../net/req/union/Union_Addapply_Req";
import { AWordPanel } from "./AWordPanel";
import { UnionSearchUI } from "./UnionSearchUI";

/** Applies to join a guild by its id. */
export class UnionSearchPanel extends AWordPanel {
    protected override readonly view = UnionSearchUI;

    protected async submit(number: string): Promise<void> {
        if (await ask(new Union_Addapply_Req(), Number.parseInt(number, 10))) this._ui.initilize();
    }
}
