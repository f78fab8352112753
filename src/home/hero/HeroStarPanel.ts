/*
 * Raises the stars of the window's hero when the button is pressed. The view is redrawn at once,
 * and the window is marked for a refresh.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { Ink } from "../../engine/inks";
import { raiseStar } from "../../model/hero/growHero";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AHeroPage } from "./AHeroPage";
import { HeroStarUI } from "./HeroStarUI";

/** Raises a hero's stars. */
export class HeroStarPanel extends AHeroPage<HeroStarUI> {
    protected override readonly view = HeroStarUI;

    override onPanel({ nameType }: PanelEvent<HeroStarUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnOK") this.handleOK();
    }

    private handleOK(): void {
        // When the raise is refused, the view, the flag and the dots stay as they are.
        if (!raiseStar(this.hero)) return;
        this._ui.refresh();
        this.needRefresh = true;
        // The raise may change what is affordable, so HeroPanel is told to redraw its dots.
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_LEVELUP");
    }
}
