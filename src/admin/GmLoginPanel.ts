/*
 * Sends the typed user and password, and on success calls `enter` before closing itself.
 */
import { CenterPanel } from "../core/panel/CenterPanel";
import { ask } from "../net/ask";
import { Gm_Login_Req } from "../net/req/gm/Gm_Login_Req";
import { GmLoginUI } from "./GmLoginUI";
import { readFields } from "./readFields";

export class GmLoginPanel extends CenterPanel<GmLoginUI> {
    protected override readonly view = GmLoginUI;
    private readonly request = new Gm_Login_Req();

    constructor(private readonly enter: () => void) {
        super(true, 0);
    }

    override async onPanel(): Promise<void> {
        const filled = readFields(this._ui.txtUser, this._ui.txtPwd);
        // `_active` is read after the wait, since the panel may have been closed before the reply
        // came.
        if (!filled || !(await ask(this.request, ...filled)) || !this._active) return;
        this.enter();
        this.close();
    }
}
