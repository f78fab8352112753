import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SceneManager } from "../../core/scene/SceneManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { SheepRegionUI } from "./SheepRegionUI";

const HUNT = 201;
const REGION = 34;

/** Asks once for which region the player hunts. */
export class SheepRegionPanel extends TweenPanel {
    private _ui!: SheepRegionUI;

    override layout(): void {
        super.layout();
        this._ui = new SheepRegionUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel(): void {
        const { region } = this._ui;
        if (region) PromptFrame.instance.create(Lang.load(511, "ffff00", region.name), this.confirmOK, this);
    }

    confirmOK(): void {
        MarkProxy.instance.getVO(REGION)!.cur.setv(this._ui.region!.id);
        SoundManager.audio.play("AUDIO_CONFIRM");
        void SceneManager.instance.createBattle(HUNT, null, false);
    }
}
