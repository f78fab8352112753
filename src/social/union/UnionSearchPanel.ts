import { ask } from "../../net/ask";
import { Union_Addapply_Req } from "../../net/req/union/Union_Addapply_Req";
import { AWordPanel } from "./AWordPanel";
import { UnionSearchUI } from "./UnionSearchUI";

/** Asks to join the guild of a number that a friend has told. */
export class UnionSearchPanel extends AWordPanel {
    protected override readonly view = UnionSearchUI;

    protected async submit(number: string): Promise<void> {
        if (await ask(new Union_Addapply_Req(), Number.parseInt(number, 10))) this._ui.initilize();
    }
}
