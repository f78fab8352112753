/*
 * Presents a newly caught bird with a flash and a sound. Tapping the bird opens its detail window
 * and closes this one, with the bird passed on through the view's vo.
 */
import { CenterPanel } from "../../core/panel/CenterPanel";
import { Ink } from "../../engine/inks";
import type { BirdVO } from "../../model/bird/BirdVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BirdDetailPanel } from "./BirdDetailPanel";
import { BirdGetUI } from "./BirdGetUI";

/** A bird was caught. */
export class BirdGetPanel extends CenterPanel<BirdGetUI> {
    protected override readonly view = BirdGetUI;
    private readonly detail = new BirdDetailPanel();

    constructor() {
        super();
        this.open_mask_touch = true;
    }

    initilize(bird: BirdVO): void {
        this.show();
        this._ui.initilize(bird);
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_LEVELUP");
    }

    /**
     * The bird is the only touch target that the view registers, so the event needs no check of
     * its name.
     */
    override onPanel(): void {
        this.detail.initilize(this._ui.vo);
        this.close();
    }

    override close(): void {
        super.close();
        // The shine turns in an endless loop, which would go on in the closed window without this.
        this._ui.stop();
    }

    override destroy(): void {
        this.detail.destroy();
        super.destroy();
    }
}
