/*
 * Shows a help text on the top layer, with a sound and, if asked, the game paused. A tap on the
 * box reaches destroy() through onMask(); that lifts the pause and forgets the instance, so that
 * the next use begins with a new frame.
 */
import { forget, single } from "../../../engine/single";
import { GameCore } from "../../GameCore";
import { Layers } from "../../Layers";
import { BasePanel } from "../../panel/BasePanel";
import { SoundManager } from "../../sound/SoundManager";
import { HelpUI } from "./HelpUI";

/** The rules of a screen; a tap anywhere closes them. */
export class HelpFrame extends BasePanel {
    static get instance(): HelpFrame {
        return single(HelpFrame);
    }

    private _ui!: HelpUI;
    private _pause = false;

    constructor() {
        super(true, 1);
        this.open_mask_touch = true;
    }

    create(html: string, alpha: number, pause: boolean): void {
        this._alpha = alpha;
        this.show();
        // layout() must have made _ui by now, so show() comes first.
        this._ui.initilize(html);
        SoundManager.audio.play("AUDIO_BOOK");
        if (!pause) return;
        this._pause = true;
        GameCore.instance.pauseInside();
    }

    override layout(): void {
        super.layout();
        this._ui = new HelpUI();
        this.addCenter(this._ui, Layers.topLayer);
        this._ui.on("pointertap", this.onMask, this);
    }

    override onMask(): void {
        this.destroy();
    }

    override destroy(): void {
        if (!this._active) return;
        this._ui.off("pointertap", this.onMask, this);
        super.destroy();
        // Lifts only a pause that this frame made itself.
        if (this._pause) GameCore.instance.resumeInside();
        this._pause = false;
        forget(HelpFrame);
    }
}
