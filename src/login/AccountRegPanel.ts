import { Lang } from "../config/Lang";
import { Layers } from "../core/Layers";
import type { PanelEvent } from "../core/PanelEvent";
import { TweenPanel } from "../core/panel/TweenPanel";
import { Register_Req } from "../net/req/account/Register_Req";
import { StoreProxy } from "../net/store/StoreProxy";
import { ChannelProxy } from "../platform/ChannelProxy";
import { EffectManager } from "../ui/effects/EffectManager";
import { ConfirmFrame } from "../ui/frames/ConfirmFrame";
import type { AccountPanel } from "./AccountPanel";
import { AccountRegUI } from "./AccountRegUI";

/** A letter, then letters, digits, "-" and "_", 6 to 12 characters: names and passwords of our own accounts. */
const FORM = /^[a-zA-Z]([-_a-zA-Z0-9]{5,11})$/;

/** Makes a new account, which is then logged in. */
export class AccountRegPanel extends TweenPanel {
    private _ui!: AccountRegUI;
    private readonly request = new Register_Req();

    constructor(private readonly parent: AccountPanel) {
        super();
        this.open_mask_touch = false;
        this.sound_show = this.sound_close = null;
        this.request.initCallback(this.regCallback, this);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override layout(): void {
        super.layout();
        this._ui = new AccountRegUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnOK") return void this.submit();
        this.close();
        this.parent.show();
        this.parent.showAccount();
    }

    private submit(): void {
        const [name, password, again] = [this._ui.txtName, this._ui.txtPwd0, this._ui.txtPwd1].map(({ text }) => text);
        const fault = faultOf(name, password, again);
        if (fault) EffectManager.addPopLang(fault);
        else this.request.send(ChannelProxy.instance.curInfo.id, name, password);
    }

    private regCallback(): void {
        const { cache } = StoreProxy.instance;
        void cache.saveLogin();
        const { username, password } = cache.account!;
        const text = Lang.load(12, "FFFF00", username, "*".repeat(password.length));
        ConfirmFrame.instance.create(text, this.close, this, false, "AUDIO_STAR");
    }

    override destroy(): void {
        super.destroy();
        this.request.destroy();
    }
}

/** The text that says what is wrong; 0 when nothing is. */
function faultOf(name: string, password: string, again: string): number {
    if (name.length < 6) return 7;
    if (password.length < 6) return 8;
    if (password !== again) return 9;
    if (password === name) return 5;
    if (!FORM.test(name)) return 10;
    return FORM.test(password) ? 0 : 11;
}
