import { Layers } from "../../core/Layers";
import { BasePanel } from "../../core/panel/BasePanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { forget, single } from "../../engine/single";
import { HelpUI } from "./HelpUI";

/** The rules of a screen; a tap anywhere closes them. */
export class HelpFrame extends BasePanel<HelpUI> {
    protected override readonly view = HelpUI;
    static get instance(): HelpFrame {
        return single(HelpFrame);
    }

    constructor() {
        super(true, 1);
        this.open_mask_touch = true;
    }

    create(html: string, alpha: number, pause: boolean): void {
        this._alpha = alpha;
        this.show();
        this._ui.initilize(html);
        SoundManager.audio.play("AUDIO_BOOK");
        if (pause) this.pauseGame();
    }

    protected override place(): void {
        this.addCenter(this._ui, Layers.topLayer);
    }

    override layout(): void {
        super.layout();
        this._ui.on("pointertap", this.onMask, this);
    }

    override onMask(): void {
        this.destroy();
    }

    override destroy(): void {
        if (!this._active) return;
        this._ui.off("pointertap", this.onMask, this);
        super.destroy();
        forget(HelpFrame);
    }
}
