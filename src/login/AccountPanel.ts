import { Lang } from "../config/Lang";
import { Layers } from "../core/Layers";
import type { PanelEvent } from "../core/PanelEvent";
import { TweenPanel } from "../core/panel/TweenPanel";
import { Login_Req } from "../net/req/account/Login_Req";
import { StoreProxy } from "../net/store/StoreProxy";
import { ChannelProxy } from "../platform/ChannelProxy";
import { platform } from "../platform/platform";
import { EffectManager } from "../ui/effects/EffectManager";
import { TopTextEffect } from "../ui/effects/TopTextEffect";
import { AccountRegPanel } from "./AccountRegPanel";
import { AccountUI } from "./AccountUI";

/** Logs in with an account of our own or of another platform. */
export class AccountPanel extends TweenPanel {
    private _ui!: AccountUI;
    private readonly register = new AccountRegPanel(this);
    private readonly request = new Login_Req();

    constructor() {
        super();
        this.sound_show = this.sound_close = null;
        this.request.initCallback(this.loginCallback, this);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    showAccount(): void {
        void this._ui.showAccount();
    }

    override layout(): void {
        super.layout();
        this._ui = new AccountUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override onPanel({ nameType }: PanelEvent): void {
        switch (nameType) {
            case "btnClose":
                return void this.close();
            case "btnTap":
                ChannelProxy.instance.setChannel(100);
                return void this.loginTap();
            case "btnAccount":
                ChannelProxy.instance.setChannel(0);
                return void this.showAccount();
            case "btnOK":
                return void this.login();
            case "btnReg":
                this.register.show();
                return void this.close();
        }
    }

    private async loginTap(): Promise<void> {
        const answer = await platform.login("taptap");
        if (answer && Number(answer.code) <= 0) this.request.send(true, ChannelProxy.instance.curInfo.id, answer.msg, answer.msg);
    }

    private login(): void {
        const { txtName, txtPwd } = this._ui;
        if (txtName.text.length < 6) EffectManager.addPopLang(7);
        else if (txtPwd.text.length < 6) EffectManager.addPopLang(8);
        else this.request.send(false, ChannelProxy.instance.curInfo.id, txtName.text, txtPwd.text);
    }

    private loginCallback(): void {
        void StoreProxy.instance.cache.saveLogin();
        this.close();
        TopTextEffect.instance.create(Lang.load(6), 0x99ff00, "AUDIO_STAR");
    }

    override destroy(): void {
        super.destroy();
        this.register.destroy();
        this.request.destroy();
    }
}
