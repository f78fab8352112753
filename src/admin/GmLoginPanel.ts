import { Layers } from "../core/Layers";
import { BasePanel } from "../core/panel/BasePanel";
import { ask } from "../net/ask";
import { Gm_Login_Req } from "../net/req/gm/Gm_Login_Req";
import { GmLoginUI } from "./GmLoginUI";
import { readFields } from "./readFields";

export class GmLoginPanel extends BasePanel<GmLoginUI> {
    protected override readonly view = GmLoginUI;
    private readonly request = new Gm_Login_Req();

    constructor(private readonly enter: () => void) {
        super(true, 0);
    }

    protected override place(): void {
        this.addCenter(this._ui, Layers.popLayer);
    }

    override async onPanel(): Promise<void> {
        const filled = readFields(this._ui.txtUser, this._ui.txtPwd);
        if (!filled || !(await ask(this.request, ...filled)) || !this._active) return;
        this.enter();
        this.close();
    }
}
