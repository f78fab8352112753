/*
 * Holds a draw until the player decides. One button writes it into the grail, the other drops it,
 * and both end in the page's washCallback. The window can serve many draws, since initilize
 * replaces both the grail and the draw.
 */
import type { AttData } from "../../config/AttData";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import type { GrailVO } from "../../model/grail/GrailVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { GrailWashPanel } from "./GrailWashPanel";
import { GrailWashResultUI } from "./GrailWashResultUI";

/** Lets the player keep the old attributes of a grail or take the new ones. */
export class GrailWashResultPanel extends TweenPanel<GrailWashResultUI> {
    protected override readonly view = GrailWashResultUI;
    private grail!: GrailVO;
    private drawn: AttData[] = [];

    constructor(private readonly page: GrailWashPanel) {
        super();
        this.open_mask_touch = false;
        this.sound_show = "AUDIO_STAR";
    }

    initilize(grail: GrailVO, drawn: AttData[]): void {
        this.grail = grail;
        this.drawn = drawn;
        this.show();
        // The old side reads grail.attArr, which change() replaces only later, so both sets can be
        // seen together.
        this._ui.showOld(grail);
        this._ui.showNew(grail, drawn);
        EffectManager.addScreenColor(Ink.plain, 500);
    }

    override onPanel({ nameType }: PanelEvent<GrailWashResultUI>): void {
        if (nameType === "btnChange") void this.change();
        else if (nameType === "btnKeep") {
            // The grail was not touched, so keeping the old attributes needs no save here.
            this.page.washCallback();
            this.close();
        }
    }

    private async change(): Promise<void> {
        // Set before the save, so that the saved game holds the new attributes.
        this.grail.attArr = this.drawn;
        await StoreProxy.instance.saveAwait();
        this.setVisible(false);
        this.page.washCallback();
        SoundManager.audio.play("AUDIO_CONFIRM");
    }
}
