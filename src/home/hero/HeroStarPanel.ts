import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { Ink } from "../../engine/inks";
import { NeedUtils } from "../../model/good/NeedUtils";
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
        const { hero } = this;
        const { star, heroInfo } = hero;
        if (star.v >= heroInfo.maxStar) return;
        const cost = heroInfo.starNeeds[star.v];
        if (NeedUtils.isLack(cost)) return;
        NeedUtils.useMulti(cost);
        star.add(1);
        hero.updateAtt();
        this._ui.refresh();
        this.needRefresh = true;
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_LEVELUP");
    }
}
