/*
 * Chooses the title panel that fits the channel, shows it and starts the title music. The panel
 * does the login itself; the scene just owns it and destroys it on leaving.
 */
import { Channel } from "../config/ids/Channel";
import { BaseScene } from "../core/scene/BaseScene";
import { SoundManager } from "../core/sound/SoundManager";
import { ChannelProxy } from "../platform/ChannelProxy";
import { TroubleFrame } from "../ui/frames/TroubleFrame";
import { RZTitlePanel } from "./RZTitlePanel";
import { TapTitlePanel } from "./TapTitlePanel";
import { TitlePanel } from "./TitlePanel";

/** Where the player logs in and enters the game. */
export class SceneTitle extends BaseScene {
    private panel: TitlePanel | null = null;

    protected override overShow(): void {
        const { id } = ChannelProxy.instance.curInfo;
        // A channel that matches neither id gets the panel for our own accounts. RZTitlePanel
        // extends TapTitlePanel, so both share the third-party login.
        this.panel = id === Channel.TAP ? new TapTitlePanel() : id === Channel.RZ ? new RZTitlePanel() : new TitlePanel();
        this.panel.show();
        // messages for the previous player
        TroubleFrame.list.length = 0;
        SoundManager.audio.fetchTouches();
        SoundManager.music.play("BGM_TITLE");
    }

    override destroy(): void {
        super.destroy();
        this.panel?.destroy();
        this.panel = null;
    }
}
