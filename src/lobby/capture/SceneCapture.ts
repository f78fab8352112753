/*
 * Frames the capture window with a scene: it loads the background, starts the music, hands the
 * mission to the panel and returns to the world map when the panel calls back. The mission arrives
 * as the scene's parameter and must be present.
 */
import type { MissionInforVO } from "../../config/campaign/MissionInforVO";
import { Dialog } from "../../config/ids/Dialog";
import { Mission } from "../../config/ids/Mission";
import { Lang } from "../../config/Lang";
import { BaseScene } from "../../core/scene/BaseScene";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { Resources } from "../../engine/Resources";
import { DialogFrame } from "../../ui/frames/DialogFrame";
import { TipManager } from "../../ui/tips/TipManager";
import { LobbyText } from "../LobbyText";
import { BattleCapturePanel } from "./BattleCapturePanel";

/** The scene in which a defeated general is recruited or released. */
export class SceneCapture extends BaseScene<MissionInforVO> {
    override readonly oneWay = true;
    private readonly panel = new BattleCapturePanel(this.handleQuit, this);

    static async load(): Promise<void> {
        // BattleCapturePanel uses this same picture as its background, so the two names must stay
        // equal.
        await Resources.loadFiles("UI_CAPTURE_BG_jpg");
    }

    protected override overShow(): void {
        const mission = this._param!;
        SoundManager.music.play("BGM_CAPTURE");
        this.panel.initilize(mission);
        // On the first mission the help text follows by itself once the dialogue is over.
        if (mission.id === Mission.FIRST)
            DialogFrame.instance.create(Dialog.FIRST_CAPTURE, () => TipManager.instance.show("PAPER", Lang.load(LobbyText.CAPTURE_HELP)));
    }

    handleQuit(): void {
        void SceneManager.instance.create(SceneID.WORLD, null, true);
    }

    override destroy(): void {
        super.destroy();
        // The panel does not close itself when it finishes, so the scene has to remove it.
        this.panel.destroy();
    }
}
