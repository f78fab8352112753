/*
 * Handles the buttons of the training page. The view holds the picked stage, while learning itself
 * works on the hero and takes his next stage, so the two are compared first.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { Ink } from "../../engine/inks";
import { learnViscus } from "../../model/hero/growHero";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AHeroPage } from "./AHeroPage";
import { HeroText } from "./HeroText";
import { HeroViscusUI } from "./HeroViscusUI";

/** Trains a hero's inner force, stage by stage. */
export class HeroViscusPanel extends AHeroPage<HeroViscusUI> {
    protected override readonly view = HeroViscusUI;

    override onPanel({ nameType }: PanelEvent<HeroViscusUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnOK") this.handleOK();
    }

    private handleOK(): void {
        const { level: learned } = this.hero.viscus;
        const { level: stage } = this._ui.curVO;
        // With 4 learned, stage 5 is 1 ahead and passes; stage 6 is 2 ahead and only brings a
        // hint.
        if (stage.v - learned.v >= 2) {
            EffectManager.addPopLang(HeroText.STAGES_IN_ORDER);
            return;
        }
        // On failure the view stays as it is.
        if (!learnViscus(this.hero)) return;
        this._ui.learnCallback();
        this.needRefresh = true;
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_SUCCESS");
    }
}
