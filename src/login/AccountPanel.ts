/*
 * Logs the player in with a typed name and password or through TapTap. The buttons for the two
 * ways set the channel first, and this order matters, because the requests read the channel's id
 * only when they are sent. Both ways end in the same callback, which stores the login, tells the
 * owner, closes the panel and greets the player. A registration joins in at keepLogin and skips
 * the rest.
 */
import { Channel } from "../config/ids/Channel";
import { Lang } from "../config/Lang";
import type { PanelEvent } from "../core/PanelEvent";
import { WindowPanel } from "../core/panel/WindowPanel";
import { Ink } from "../engine/inks";
import { Login_Req } from "../net/req/account/Login_Req";
import { StoreProxy } from "../net/store/StoreProxy";
import { ChannelProxy } from "../platform/ChannelProxy";
import { platform } from "../platform/platform";
import { EffectManager } from "../ui/effects/EffectManager";
import { TopTextEffect } from "../ui/effects/TopTextEffect";
import { AccountRegPanel } from "./AccountRegPanel";
import { AccountUI } from "./AccountUI";
import { LoginText } from "./LoginText";

/** Logs in with an account of our own or of another platform. */
export class AccountPanel extends WindowPanel<AccountUI> {
    protected override readonly view = AccountUI;
    /**
     * The two panels know each other: this one opens the registration, which uses it to store the
     * login or to come back to the form.
     */
    private readonly register = new AccountRegPanel(this);
    private readonly request = new Login_Req();

    /** `onLogin` runs after every login. */
    constructor(private readonly onLogin: () => void = () => {}) {
        super();
        this.sound_show = this.sound_close = null;
        this.request.initCallback(this.loginCallback, this);
    }

    showAccount(): void {
        void this._ui.showAccount();
    }

    override onPanel({ nameType }: PanelEvent<AccountUI>): void {
        switch (nameType) {
            case "btnClose":
                return void this.close();
            case "btnTap":
                ChannelProxy.instance.setChannel(Channel.TAP);
                return void this.loginTap();
            case "btnAccount":
                ChannelProxy.instance.setChannel(Channel.OWN);
                return void this.showAccount();
            case "btnOK":
                return void this.login();
            case "btnReg":
                // Passes on only what the player has typed; for a login filled in from storage
                // both texts are empty.
                this.register.showWith(this._ui.typed);
                return void this.close();
        }
    }

    private async loginTap(): Promise<void> {
        const answer = await platform.login("taptap");
        // Only a code of 0 or less goes on. With no answer, or a code that is missing or positive,
        // the login ends here without a message. The platform's msg is sent in the place of both
        // name and password.
        if (answer && Number(answer.code) <= 0) this.request.send(true, ChannelProxy.instance.curInfo.id, answer.msg, answer.msg);
    }

    private login(): void {
        const { txtName, txtPwd } = this._ui;
        // Only lengths are checked, and the first fault wins: a name of 5 characters brings
        // NAME_SHORT whatever the password is. The stricter form is asked for at registration
        // alone.
        if (txtName.text.length < 6) EffectManager.addPopLang(LoginText.NAME_SHORT);
        else if (txtPwd.text.length < 6) EffectManager.addPopLang(LoginText.PASSWORD_SHORT);
        else this.request.send(false, ChannelProxy.instance.curInfo.id, txtName.text, txtPwd.text);
    }

    /** Stores the login; also called after a registration. */
    keepLogin(): void {
        // The saving is not awaited, so onLogin may run before it has finished.
        void StoreProxy.instance.cache.saveLogin();
        this.onLogin();
    }

    private loginCallback(): void {
        // The login is stored and onLogin has run before the panel closes and the greeting
        // appears.
        this.keepLogin();
        this.close();
        TopTextEffect.instance.create(Lang.load(LoginText.WELCOME), Ink.good, "AUDIO_STAR");
    }

    override destroy(): void {
        super.destroy();
        // The registration panel and the request are made by this panel, so they go with it.
        this.register.destroy();
        this.request.destroy();
    }
}
