/*
 * Opens a list of birds and hands the confirmed one to a callback. initilize shows the window and
 * fills its view, onPanel routes the buttons, and confirm turns away a bird without health before
 * it calls back and closes.
 */
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { CenterPanel } from "../../core/panel/CenterPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import type { BirdVO } from "../../model/bird/BirdVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BirdChooseUI } from "./BirdChooseUI";
import { BirdText } from "./BirdText";

/** Lets the player choose a bird that can still fight. */
export class BirdChoosePanel extends CenterPanel<BirdChooseUI> {
    protected override readonly view = BirdChooseUI;

    constructor(
        private readonly callback: (bird: BirdVO) => void,
        private readonly owner: unknown = null,
    ) {
        super();
        this.open_mask_touch = true;
        this.sound_show = "AUDIO_CLICK";
    }

    /** A new day heals the birds. */
    override layout(): void {
        super.layout();
        // The view is passed as the listener's context, because refresh belongs to it and not to
        // this panel.
        this.listen(EventName.NEW_DAY, this._ui.refresh, this._ui);
    }

    initilize(birds: readonly BirdVO[]): void {
        this.show();
        this._ui.initilize(birds);
    }

    override onPanel({ nameType }: PanelEvent<BirdChooseUI>): void {
        // Whatever is not btnClose counts as a confirmation. The non-null assertion rests on btnOK
        // staying disabled until a row is selected.
        if (nameType === "btnClose") this.close();
        else this.confirm(this._ui.chosen!);
    }

    private confirm(bird: BirdVO): void {
        // An exhausted bird leaves the window open, so the player can pick another one straight
        // away.
        if (bird.curHP.v <= 0) {
            EffectManager.addPopLang(BirdText.EXHAUSTED);
            return;
        }
        // owner becomes the callback's this, so an unbound method can be passed in.
        this.callback.call(this.owner, bird);
        this.close();
        SoundManager.audio.play("AUDIO_CONFIRM");
    }
}
