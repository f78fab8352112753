/*
 * Raises the skill of the window's hero by one level when the button is pressed. The view says
 * what the next level takes, and raiseSkill carries the change out.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { raiseSkill } from "../../model/hero/growHero";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AHeroPage } from "./AHeroPage";
import { HeroSkillUI } from "./HeroSkillUI";

/** Raises a hero's own skill. */
export class HeroSkillPanel extends AHeroPage<HeroSkillUI> {
    protected override readonly view = HeroSkillUI;

    override onPanel({ nameType }: PanelEvent<HeroSkillUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnUpgrade") this.handleUpgrade();
    }

    private handleUpgrade(): void {
        const { next } = this._ui;
        // The order matters: raiseSkill comes last, so it is tried only when there is a next level
        // and its cost is not lacking.
        if (!next || next.needVO.isLack || !raiseSkill(this.hero, next)) return;
        this._ui.refresh();
        this.needRefresh = true;
        // HeroPanel just notes this and redraws its dots at its next update.
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
        EffectManager.addMovieClip("SEQ_UPGRADE_KUANG_MINI", 602, 100, this._ui, 1, 1.6);
        SoundManager.audio.play("AUDIO_SUCCESS");
    }
}
