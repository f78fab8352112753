/*
 * Makes an account from a name and a password typed twice. The input is checked here first, and
 * only input without a fault is sent, with the id of the current channel. After success the parent
 * panel stores the login, and a confirmation closes this panel. Buttons other than OK lead back to
 * the parent's login form.
 */
import { Lang } from "../config/Lang";
import type { PanelEvent } from "../core/PanelEvent";
import { WindowPanel } from "../core/panel/WindowPanel";
import type { TextID } from "../core/texts";
import { Ink } from "../engine/inks";
import { Register_Req } from "../net/req/account/Register_Req";
import { StoreProxy } from "../net/store/StoreProxy";
import { ChannelProxy } from "../platform/ChannelProxy";
import { EffectManager } from "../ui/effects/EffectManager";
import { ConfirmFrame } from "../ui/frames/ConfirmFrame";
import type { AccountPanel } from "./AccountPanel";
import { AccountRegUI } from "./AccountRegUI";
import { LoginText } from "./LoginText";

/** A letter, then letters, digits, "-" and "_", 6 to 12 characters: names and passwords of our own accounts. */
const FORM = /^[a-zA-Z]([-_a-zA-Z0-9]{5,11})$/;

/** Makes a new account, which is then logged in. */
export class AccountRegPanel extends WindowPanel<AccountRegUI> {
    protected override readonly view = AccountRegUI;
    private readonly request = new Register_Req();

    constructor(private readonly parent: AccountPanel) {
        super();
        this.open_mask_touch = false;
        this.sound_show = this.sound_close = null;
        this.request.initCallback(this.regCallback, this);
    }

    /** Opens with what the player has typed into the login form. */
    showWith([name, password]: readonly string[]): void {
        this.show();
        // Only the first password field is filled, so the player still has to repeat the password.
        this._ui.txtName.text = name;
        this._ui.txtPwd0.text = password;
    }

    override onPanel({ nameType }: PanelEvent<AccountRegUI>): void {
        if (nameType === "btnOK") return void this.submit();
        this.close();
        this.parent.show();
        // Goes past the menu with the ways to log in, straight to the form the player came from.
        this.parent.showAccount();
    }

    private submit(): void {
        // The texts are not trimmed: a space counts towards the length and is then refused by
        // FORM.
        const [name, password, again] = [this._ui.txtName, this._ui.txtPwd0, this._ui.txtPwd1].map(({ text }) => text);
        const fault = faultOf(name, password, again);
        if (fault) EffectManager.addPopLang(fault);
        else this.request.send(ChannelProxy.instance.curInfo.id, name, password);
    }

    private regCallback(): void {
        // The new account counts as a login at once, so the parent's onLogin runs before the
        // player has confirmed the message.
        this.parent.keepLogin();
        // The account is taken as present, so it must be in the cache by the time the request
        // calls back.
        const { username, password } = StoreProxy.instance.cache.account!;
        // Shows one star for each character, so a password of 8 characters appears as 8 stars.
        const text = Lang.load(LoginText.REGISTERED, Ink.accent, username, "*".repeat(password.length));
        ConfirmFrame.instance.create(text, this.close, this, false, "AUDIO_STAR");
    }

    override destroy(): void {
        super.destroy();
        this.request.destroy();
    }
}

/** The error message for the input, or null. */
function faultOf(name: string, password: string, again: string): TextID | null {
    // The first fault found is the one reported, so a name of 5 letters brings NAME_SHORT even if
    // the passwords differ too. Only lower limits are checked by length; the upper one lies in
    // FORM, so a name of 13 letters gets as far as NAME_FORM.
    if (name.length < 6) return LoginText.NAME_SHORT;
    if (password.length < 6) return LoginText.PASSWORD_SHORT;
    if (password !== again) return LoginText.PASSWORDS_DIFFER;
    if (password === name) return LoginText.PASSWORD_IS_NAME;
    if (!FORM.test(name)) return LoginText.NAME_FORM;
    return FORM.test(password) ? null : LoginText.PASSWORD_FORM;
}
