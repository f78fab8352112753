/*
 * Adds a server check between the platform's login and the game's own. A tap on "enter" fetches a
 * token and uid from the platform, `checkReq` sends them, and its reply goes to the inherited
 * `loginThird`, which sends the actual login.
 */
import { RZ_Check_Login_Req } from "../net/req/account/RZ_Check_Login_Req";
import { platform } from "../platform/platform";
import { EffectManager } from "../ui/effects/EffectManager";
import { TapTitlePanel } from "./TapTitlePanel";

/** The title screen of channel 200, whose logins our server checks first. */
export class RZTitlePanel extends TapTitlePanel {
    private readonly checkReq = new RZ_Check_Login_Req();

    constructor() {
        super();
        this.checkReq.initCallback(this.loginThird, this);
    }

    protected override layoutTip(): void {
        this._ui.showPolicies("");
    }

    protected override async handleEnter(): Promise<void> {
        const answer = await platform.login("");
        if (!answer) return;
        // A code of 1 or more shows the platform's message. A missing code becomes NaN, fails the
        // comparison and still needs a result to go on.
        if (Number(answer.code) >= 1) EffectManager.addPopText(answer.msg);
        else if (answer.result) this.checkReq.send(answer.result.token, answer.result.uid);
    }

    override destroy(): void {
        super.destroy();
        this.checkReq.destroy();
    }
}
