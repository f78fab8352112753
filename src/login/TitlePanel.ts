/*
 * Runs the title screen from the stored login to the entry into the game. Showing it reads the
 * seen version, then the stored record, and sends an automatic login if there is a password. A tap
 * on "enter" then passes the agreement, the account and the age check before `storeReq` fetches
 * the save. `isBusy` and `isEager` tie the two together: a tap during the automatic login waits
 * until `settle`. Account, server and agreement live in the shared cache, and subclasses replace
 * single steps.
 */
import { Lang } from "../config/Lang";
import { ConstData } from "../core/ConstData";
import { Layers } from "../core/Layers";
import type { PanelEvent } from "../core/PanelEvent";
import { ScenePanel } from "../core/panel/ScenePanel";
import { SoundManager } from "../core/sound/SoundManager";
import { Ink } from "../engine/inks";
import { Login_Req } from "../net/req/account/Login_Req";
import type { CacheData } from "../net/store/CacheData";
import { enterGame } from "../net/store/enterGame";
import { isRenewed } from "../net/store/renewPage";
import { Store_Login_Req } from "../net/store/Store_Login_Req";
import { StoreProxy } from "../net/store/StoreProxy";
import { ChannelProxy } from "../platform/ChannelProxy";
import { platform } from "../platform/platform";
import { ServerProxy } from "../platform/ServerProxy";
import { EffectManager } from "../ui/effects/EffectManager";
import { TopTextEffect } from "../ui/effects/TopTextEffect";
import { ConfirmFrame } from "../ui/frames/ConfirmFrame";
import { PromptFrame } from "../ui/frames/PromptFrame";
import { ServerTipFrame } from "../ui/frames/ServerTipFrame";
import { AccountPanel } from "./AccountPanel";
import { CertPanel } from "./CertPanel";
import { LoginText } from "./LoginText";
import { NoticePanel } from "./NoticePanel";
import { ServerPanel } from "./ServerPanel";
import { storedLogin } from "./storedLogin";
import { TitleUI } from "./TitleUI";

/** The title screen for accounts of our own. */
export class TitlePanel extends ScenePanel<TitleUI> {
    protected override readonly view = TitleUI;
    protected readonly loginReq = new Login_Req();
    private readonly storeReq = new Store_Login_Req();
    private readonly account = new AccountPanel(() => this.setAccountVisible(true));
    private readonly notice = new NoticePanel();
    /** The automatic login got no response: the next tap repeats it. */
    private hasMissed = false;
    /** The stored login is still being read or sent. */
    private isBusy = true;
    /** The player has tapped "enter" while `isBusy`. */
    private isEager = false;
    private server: ServerPanel | null = null;
    /**
     * Built anew for each age check, unlike the server window, which is kept.
     */
    private cert: CertPanel | null = null;

    constructor() {
        super(false);
        // Failure of a login. After "lost" the next tap repeats the request; after a refusal an
        // early tap stays valid, and `settle` carries it on to the account panel.
        this.loginReq.initCallback(this.loginCallback, this, why => {
            this.hasMissed = why === "lost";
            // the message asks for another tap
            if (this.hasMissed) this.isEager = false;
            this.showInfor();
            this.settle();
        });
        this.storeReq.initCallback(this.confirmEnter, this, this.askAccount);
    }

    protected get cache(): CacheData {
        return StoreProxy.instance.cache;
    }

    override show(): void {
        super.show();
        this.setAccountVisible(false);
        // Frees the buttons even if reading the stored data fails, then throws again so that the
        // error is still reported.
        void this.open().catch(fault => {
            this.settle();
            throw fault;
        });
    }

    /** Ends `isBusy` and continues with a tap made meanwhile. */
    protected settle(): void {
        this.isBusy = false;
        if (!this.isEager || !this._active) return;
        // Cleared before `handleEnter`, which may set it again for a repeated login.
        this.isEager = false;
        void this.handleEnter();
    }

    /** Shows the announcements once for each version. */
    private async open(): Promise<void> {
        const seen = await platform.loadLocal("version", false);
        // The panel may have been closed during the wait; this check follows the awaits here and
        // in `handleShow`.
        if (!this._active) return;
        // Nothing stored parses to NaN, which differs from every version, so a first visit shows
        // the announcements too.
        if (Number.parseInt(seen ?? "", 10) !== ConstData.VER_CLIENT) {
            this.notice.initilize(0);
            platform.saveLocal("version", String(ConstData.VER_CLIENT));
        }
        await this.handleShow();
    }

    protected async handleShow(): Promise<void> {
        const record = await storedLogin();
        if (!this._active) return;
        // A record without a password still fills the cache; it just cannot log in by itself.
        if (record) this.cache.loadLogin(record);
        if (!record?.password) {
            this.showInfor();
            this.settle();
            return;
        }
        // `isBusy` stays set here; the success or failure callback of the request ends it through
        // `settle`.
        this.loginReq.send(false, record.channel, record.username, record.password);
        // No touch lock: `isEager` remembers an early tap.
        Layers.setLock(false, ServerTipFrame.instance);
    }

    protected loginCallback(): void {
        this.showInfor();
        this.setAccountVisible(true);
        this.greet();
        // Comes last, as it may run `handleEnter` at once, which needs the account.
        this.settle();
    }

    protected greet(): void {
        TopTextEffect.instance.create(Lang.load(isRenewed() ? LoginText.RENEWED : LoginText.WELCOME), Ink.good, "AUDIO_STAR");
    }

    showInfor(): void {
        if (!this._active) return;
        const { cache } = this;
        // Without a known server the last supported one is chosen: of 1, 2 and 3 it takes 3. An
        // empty list changes nothing.
        const last = ServerProxy.instance.supportList.at(-1);
        if (!cache.serverInfo && last) cache.initServerID(last.sid);
        this._ui.refreshServer();
        this._ui.refreshTip();
    }

    override layout(): void {
        super.layout();
        this.layoutTip();
    }

    protected layoutTip(): void {
        this._ui.showPolicies(Lang.load(LoginText.I_AGREE));
    }

    override onPanel({ nameType }: PanelEvent<TitleUI>): void {
        // While busy, "enter" is remembered and taps on server or agreement are dropped; the other
        // buttons work as usual.
        if (this.isBusy && ["btnEnter", "btnServer", "btnAgree"].includes(nameType)) {
            // `||=` keeps an earlier tap on "enter" when another blocked button follows.
            this.isEager ||= nameType === "btnEnter";
            return;
        }
        switch (nameType) {
            case "btnEnter":
                return void this.handleEnter();
            case "btnServer":
                this.server ??= new ServerPanel(this);
                this.server.show();
                return void SoundManager.audio.play("AUDIO_CLICK");
            case "btnNotice":
            case "btnAge":
                this.notice.initilize(nameType === "btnAge" ? 1 : 0);
                return void SoundManager.audio.play("AUDIO_CLICK");
            case "btnAccount":
                return void this.handleAccount();
            case "btnAgree":
                return void this.handleAgree();
            default:
                // The last digit is the index: "showPolicy1" opens the second address. This holds
                // for single digits, 0 to 9.
                if (nameType.startsWith("showPolicy")) this.showPolicy(Number(nameType.slice(-1)));
        }
    }

    protected showPolicy(index: number): void {
        const { url_agreement, url_privacy } = ChannelProxy.instance.curInfo;
        // Same order as the links in TitleUI. An index or channel without an address does nothing.
        const address = [url_agreement, url_privacy][index];
        if (address) platform.navigate(address);
    }

    protected handleAccount(): void {
        PromptFrame.instance.create(Lang.load(LoginText.ASK_FORGET_ACCOUNT), this.confirmAccount, this);
    }

    protected confirmAccount(): void {
        StoreProxy.instance.changeAccount();
    }

    protected handleAgree(): void {
        this.cache.agree = this.cache.agree <= 0 ? 1 : 0;
        this._ui.refreshTip();
        SoundManager.audio.play("AUDIO_CLICK");
    }

    /**
     * Goes on to the first step still missing: agreement, repeat of a lost login, account panel,
     * age check. Subclasses ask their platform instead.
     */
    protected handleEnter(): void | Promise<void> {
        if (!this.checkAgree()) return;
        if (!this.cache.account && this.hasMissed) {
            this.hasMissed = false;
            // Set as if the player had tapped during the first attempt, so `settle` enters after
            // success. If the response is lost again, the failure callback clears `isEager`, which
            // prevents an endless repeat.
            this.isBusy = this.isEager = true;
            return this.handleShow();
        }
        if (!this.cache.account) return this.account.show();
        void this.cache.saveLogin();
        this.checkCert();
    }

    protected checkAgree(): boolean {
        if (this.cache.agree > 0) return true;
        EffectManager.addPopText(Lang.load(LoginText.AGREE_FIRST), "AUDIO_ERROR", 0.75);
        return false;
    }

    /** Players must prove their age before they can enter. */
    protected checkCert(): void {
        // Needs an account, so callers must have one in the cache. An age of 0 or less opens the
        // certificate panel.
        if (this.cache.account!.age > 0) return void this.loginStore();
        this.cert?.destroy();
        this.cert = new CertPanel(this.certCallback, this);
        this.cert.show();
    }

    protected certCallback(): void {
        ConfirmFrame.instance.create(Lang.load(LoginText.IDENTITY_PROVED), this.loginStore, this, false, "AUDIO_STAR");
    }

    protected loginStore(): void {
        this.storeReq.send();
    }

    /** The ticket has expired and could not be renewed: the player has to log in again. */
    private askAccount(): void {
        // An account still in the cache means that the login is still there; then the player can
        // simply tap "enter" again.
        if (this.cache.account || !this._active) return;
        this.setAccountVisible(false);
        void this.handleEnter();
    }

    protected confirmEnter(save: string | null): void {
        enterGame(save);
        // Reports the entry of a returning player. Without a save nothing is sent here;
        // ProloguePanel reports with `true` once the new game is created.
        if (save) platform.submitLogin(false);
    }

    protected setAccountVisible(on: boolean): void {
        // Both `false` and a missing account become an empty name, which hides the account button.
        this._ui.showAccount((on && this.cache.account?.username) || "");
    }

    override destroy(): void {
        super.destroy();
        for (const panel of [this.account, this.notice, this.server, this.cert]) panel?.destroy();
        this.loginReq.destroy();
        this.storeReq.destroy();
    }
}
