/*
 * Raises the hero by one office when the button is pressed. The power is tested here so that a
 * weak hero gets a message, then raiseOffice has the last word. After a success the view is
 * redrawn and the hero speaks a random line.
 */
import { DialogData } from "../../config/DialogData";
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { raiseOffice } from "../../model/hero/growHero";
import { EffectManager } from "../../ui/effects/EffectManager";
import { DialogFrame } from "../../ui/frames/DialogFrame";
import { AHeroPage } from "./AHeroPage";
import { HeroOfficeUI } from "./HeroOfficeUI";
import { HeroText } from "./HeroText";

/** Appoints a hero to his next office. */
export class HeroOfficePanel extends AHeroPage<HeroOfficeUI> {
    protected override readonly view = HeroOfficeUI;

    override onPanel({ nameType }: PanelEvent<HeroOfficeUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnOK") this.handleOK();
    }

    private handleOK(): void {
        const { hero } = this;
        // A hero at office 2 asks for office 3; past the highest there is none, and the press does
        // nothing.
        const next = hero.getOfficeInfo(hero.office.v + 1);
        if (!next) return;
        if (hero.br.v < next.needBR) {
            EffectManager.addPopLang(HeroText.TOO_WEAK);
            return;
        }
        // On a refusal nothing has changed, so no refresh, sound or dialog follows.
        if (!raiseOffice(hero)) return;
        this.needRefresh = true;
        this._ui.refresh();
        SoundManager.audio.play("AUDIO_SUCCESS");
        const { dialogIcon, name } = hero.roleInfo;
        DialogFrame.instance.create([new DialogData([dialogIcon, name, 1, ArrayUtils.randomOne(Lang.DIALOG_HIRE)])]);
    }
}
