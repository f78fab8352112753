/*
 * Fades in the logo while the next scenes are prepared, then decides how to continue. On the web
 * it goes straight to the title; elsewhere the server's version is compared with the client's,
 * which leads to the title, a download dialogue or a check by the native side. One timer serves
 * both waits, first before the version check and then before the title.
 */
import { ConstData } from "../core/ConstData";
import { Layers } from "../core/Layers";
import { AssetDict } from "../core/load/AssetDict";
import { AssetLoader } from "../core/load/AssetLoader";
import { BaseScene } from "../core/scene/BaseScene";
import { SceneID } from "../core/scene/SceneID";
import { SceneManager } from "../core/scene/SceneManager";
import { RealTimer } from "../core/timer/RealTimer";
import { Tween } from "../engine/Tween";
import type { Answered } from "../net/api/Api";
import { BaseReq } from "../net/BaseReq";
import { HttpProxy } from "../net/HttpProxy";
import { ChannelProxy } from "../platform/ChannelProxy";
import { NativeMsgManager } from "../platform/NativeMsgManager";
import { platform } from "../platform/platform";
import { ConfirmFrame } from "../ui/frames/ConfirmFrame";
import { HotUpdatePanel } from "./HotUpdatePanel";
import { LogoUI } from "./LogoUI";

type Version = Answered<"getversion">;

/** Shows the logo; the native app checks its version meanwhile. */
export class SceneLogo extends BaseScene {
    override readonly oneWay = true;
    private readonly request = new BaseReq("getversion");
    private readonly loader = new AssetLoader();
    private view: LogoUI | null = null;
    /** Real time, as frames are slow while the title screen is loading. */
    private readonly timer = new RealTimer();
    private update: HotUpdatePanel | null = null;

    protected override overShow(): void {
        this.timer.start(1, this.checkVersion, this);
        this.view = Layers.frameLayer.addChild(new LogoUI());
        const { group } = this.view;
        group.alpha = 0;
        Tween.get(group).to({ alpha: 1 }, 1000);
        // Preloads the title screen and the town.
        SceneManager.instance.prepare(SceneID.TITLE);
        SceneManager.instance.prepare(SceneID.HOME);
    }

    private checkVersion(): void {
        // The web build skips both the version request and the native update.
        if (ConstData.isWeb) return void this.loadTitle();
        // The last callback handles failure: a request that fails still leads to the title, so the
        // player is not held at the logo.
        this.request.initCallback(this.onVersion, this, () => this.loadTitle());
        HttpProxy.instance.send(this.request, true, 15);
    }

    private onVersion(reply: Version): void {
        ConstData.VER_SERVER = reply.ver;
        const { id, url_gamepage } = ChannelProxy.instance.curInfo;
        // An equal or newer client continues. Otherwise the channel's own field decides: id 7
        // reads `download7`, and 1 or more demands a new package. A missing field gives NaN and
        // leads to the native update.
        if (reply.ver <= ConstData.VER_CLIENT) this.loadTitle();
        else if (Number(reply[`download${Number(id)}`]) >= 1) {
            const download = (): void => platform.navigate(url_gamepage);
            // This branch does not call `loadTitle`, so an outdated package stays at the logo.
            ConfirmFrame.instance.create("客户端需升级，请前往平台重新下载。", download, null, false, "AUDIO_ERROR", false);
        } else {
            // Registered before the message is sent, so that even an immediate answer finds its
            // callback.
            NativeMsgManager.addCallback(NativeMsgManager.UPDATE_CHECK, answer => this.onCheck(answer));
            // The version becomes a folder below the resource address: version 120 ends in "120/".
            const check = { new_version: reply.ver, remote_url: `${ConstData.URL_RES}${reply.ver}/` };
            NativeMsgManager.sendNative(NativeMsgManager.UPDATE_CHECK, JSON.stringify(check));
        }
    }

    private onCheck(answer: string): void {
        // The answer is text, so it is compared with "1"; any other answer continues with the
        // installed version.
        if (answer !== "1") return void this.loadTitle();
        this.update ??= new HotUpdatePanel();
        this.update.show();
    }

    private loadTitle(): void {
        this.timer.start(1.5, () => {
            // The preparation begun in `overShow` may have finished by now; then no loading panel
            // is needed.
            if (AssetDict.isLoaded(ConstData.TITLE)) return void this.enter();
            this.loader.load(ConstData.TITLE, this.enter, this, 0);
            // The panel is read after `load`, which has to have created it.
            this.loader.panel!.centerY = 200;
        });
    }

    private enter(): void {
        this.loader.destroy();
        void SceneManager.instance.jump(SceneID.TITLE);
    }

    override destroy(): void {
        // Stops a pending wait, which would otherwise check the version or enter the title after
        // the scene has gone.
        this.timer.stop();
        this.loader.destroy();
        this.update?.destroy();
        this.view?.destroy();
        this.request.destroy();
    }
}
