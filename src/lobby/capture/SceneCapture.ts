import type { MissionInforVO } from "../../config/campaign/MissionInforVO";
import { Lang } from "../../config/Lang";
import { BaseScene } from "../../core/scene/BaseScene";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { Resources } from "../../engine/Resources";
import { DialogFrame } from "../../ui/frames/DialogFrame";
import { TipManager } from "../../ui/tips/TipManager";
import { BattleCapturePanel } from "./BattleCapturePanel";

const FIRST = 101;

/** Where a beaten general is won over, or let go. */
export class SceneCapture extends BaseScene<MissionInforVO> {
    private readonly panel = new BattleCapturePanel(this.handleQuit, this);

    static async load(): Promise<void> {
        await Resources.getPicture("UI_CAPTURE_BG_jpg");
    }

    protected override overShow(): void {
        const mission = this._param!;
        SoundManager.music.play("BGM_CAPTURE");
        this.panel.initilize(mission);
        if (mission.id === FIRST) DialogFrame.instance.create(21, () => TipManager.instance.show("PAPER", Lang.load(442)));
    }

    handleQuit(): void {
        void SceneManager.instance.create(SceneID.WORLD, null, true);
    }

    override destroy(): void {
        super.destroy();
        this.panel.destroy();
    }
}
