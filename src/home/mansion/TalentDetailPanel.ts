/*
 * Opens one talent and raises it when the button is pressed. onPanel() passes the talent held by
 * the view to handleUpgrade(), which changes the model first and then redraws. The page behind is
 * not updated at each step: a flag remembers that something was raised, and close() refreshes the
 * page once.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { LordProxy } from "../../model/lord/LordProxy";
import type { TalentVO } from "../../model/lord/TalentVO";
import { raiseTalent } from "../../model/lord/talents";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { MansionTalentPanel } from "./MansionTalentPanel";
import { MansionText } from "./MansionText";
import { TalentDetailUI } from "./TalentDetailUI";

/** A talent, where it is learned and raised. */
export class TalentDetailPanel extends TweenPanel<TalentDetailUI> {
    protected override readonly view = TalentDetailUI;
    private changed = false;

    constructor(private readonly page: MansionTalentPanel) {
        super();
        this.sound_show = "AUDIO_PAPER";
    }

    initilize(talent: TalentVO): void {
        this.show();
        this._ui.initilize(talent);
        // The window is reused, so a raise made for an earlier talent must not count for this one.
        this.changed = false;
    }

    override onPanel({ nameType }: PanelEvent<TalentDetailUI>): void {
        if (nameType === "btnUpgrade") this.handleUpgrade(this._ui.vo);
    }

    private handleUpgrade(vo: TalentVO): void {
        if (!LordProxy.instance.vo.talent.isOpen(vo)) return;
        // A failed raise leaves the flag and the view as they are and shows the refusal. The
        // button stays visible even when the needs are not met, so this case is a normal one.
        if (!raiseTalent(vo)) {
            EffectManager.addPopLang(MansionText.TALENT_REFUSED);
            return;
        }
        this._ui.refresh();
        this.changed = true;
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
        EffectManager.addMovieClip("SEQ_UPGRADE_KUANG", 223, 190, this._ui);
        SoundManager.audio.play("AUDIO_SUCCESS");
    }

    override close(): void {
        super.close();
        // Closing without a raise spares the page the redraw.
        if (this.changed) this.page.refresh();
    }
}
