import type { ServerInforVO } from "../config/pay/ServerInforVO";
import { Layers } from "../core/Layers";
import type { PanelEvent } from "../core/PanelEvent";
import { TweenPanel } from "../core/panel/TweenPanel";
import { SoundManager } from "../core/sound/SoundManager";
import { StoreProxy } from "../net/store/StoreProxy";
import { ServerUI } from "./ServerUI";
import type { TitlePanel } from "./TitlePanel";

/** Where the player chooses the server that keeps his game. */
export class ServerPanel extends TweenPanel {
    private _ui!: ServerUI;

    constructor(private readonly parent: TitlePanel) {
        super();
        this.sound_show = null;
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override layout(): void {
        super.layout();
        this._ui = new ServerUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override onPanel({ nameType, data }: PanelEvent): void {
        if (nameType !== "changeServer") return void this.close();
        StoreProxy.instance.cache.initServerID((data as ServerInforVO).sid);
        this.parent.showInfor();
        this.setVisible(false);
        SoundManager.audio.play("AUDIO_CONFIRM");
    }
}
