/*
 * Handles taps in the server list: a row stores its server in the shared cache and updates the
 * title screen, any other tap closes the window.
 */
import type { ServerInforVO } from "../config/pay/ServerInforVO";
import type { PanelEvent } from "../core/PanelEvent";
import { WindowPanel } from "../core/panel/WindowPanel";
import { SoundManager } from "../core/sound/SoundManager";
import { StoreProxy } from "../net/store/StoreProxy";
import { ServerUI } from "./ServerUI";
import type { TitlePanel } from "./TitlePanel";

/** Where the player chooses the server that keeps his game. */
export class ServerPanel extends WindowPanel<ServerUI> {
    protected override readonly view = ServerUI;

    constructor(private readonly parent: TitlePanel) {
        super();
        this.sound_show = null;
    }

    override onPanel({ nameType, data }: PanelEvent<ServerUI, ServerInforVO>): void {
        if (nameType !== "changeServer") return void this.close();
        StoreProxy.instance.cache.initServerID(data.sid);
        // Must follow `initServerID`, as the title screen reads the server from the cache.
        this.parent.showInfor();
        // Hides the window; TitlePanel keeps this instance for the next tap.
        this.setVisible(false);
        SoundManager.audio.play("AUDIO_CONFIRM");
    }
}
