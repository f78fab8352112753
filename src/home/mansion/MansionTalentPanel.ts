/*
 * Opens the talent map, leads a tapped talent to its detail panel and handles the reset of all
 * talents. A reset goes through a prompt, and only the confirmed callback changes the model, after
 * which the map is redrawn and the red dots are told.
 */
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { Ink } from "../../engine/inks";
import { LordProxy } from "../../model/lord/LordProxy";
import type { TalentVO } from "../../model/lord/TalentVO";
import { resetTalents } from "../../model/lord/talents";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { HomeText } from "../HomeText";
import { MansionChildPanel } from "./MansionChildPanel";
import { MansionTalentUI } from "./MansionTalentUI";
import { MansionText } from "./MansionText";
import { TalentDetailPanel } from "./TalentDetailPanel";

/** The page of the lord's talents. */
export class MansionTalentPanel extends MansionChildPanel<MansionTalentUI> {
    protected override readonly view = MansionTalentUI;
    /**
     * Created with the page and given the page itself; it is reused for each talent and destroyed
     * along with the page.
     */
    private readonly detail = new TalentDetailPanel(this);

    override show(): void {
        super.show();
        // The nodes outlive a closing, so levels and points are read again at each opening.
        this._ui.refresh();
    }

    refresh(): void {
        this._ui.refresh();
    }

    override onPanel({ nameType, data }: PanelEvent<MansionTalentUI, TalentVO>): void {
        if (nameType === "btnReset") this.handleReset();
        else if (nameType === "selectItem") this.detail.initilize(data);
    }

    handleReset(): void {
        // With nothing learned the player gets a short notice instead of a prompt.
        if (LordProxy.instance.vo.talent.hasLearned)
            PromptFrame.instance.create(Lang.load(MansionText.ASK_RESET_TALENTS), this.confirmReset, this);
        else EffectManager.addPopLang(HomeText.NOTHING_TO_RESET);
    }

    confirmReset(): void {
        // A reset that did not go through leaves the map, dots and effects untouched.
        if (!resetTalents()) return;
        this._ui.refresh();
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
    }

    override destroy(): void {
        super.destroy();
        this.detail.destroy();
    }
}
