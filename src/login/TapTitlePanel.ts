import { ChannelProxy } from "../platform/ChannelProxy";
import { platform } from "../platform/platform";
import { storedLogin } from "./storedLogin";
import { TitlePanel } from "./TitlePanel";

/** The title screen for logins by another platform, which is asked again on each "enter". */
export class TapTitlePanel extends TitlePanel {
    protected override async handleShow(): Promise<void> {
        const record = await storedLogin();
        if (record) this.cache.loadLogin(record);
        this.showInfor();
        this.settle();
    }

    protected override async handleEnter(): Promise<void> {
        if (!this.checkAgree()) return;
        const answer = await platform.login("taptap");
        if (answer && Number(answer.code) <= 0) this.loginThird(answer.msg);
    }

    /** The platform's credential serves as user name and password. */
    protected loginThird(credential: string): void {
        this.loginReq.send(true, ChannelProxy.instance.curInfo.id, credential, credential);
    }

    protected override loginCallback(): void {
        this.greet();
        void this.cache.saveLogin();
        this.checkCert();
    }
}
