/*
 * Lets a hero put on, take off or unlock the costume that HeroFashionUI is showing. The costume
 * comes from the view's current page and the hero from the window; both meet in wear. Each change
 * ends in showChange, which updates the buttons and marks the window for a refresh.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import type { FashionVO } from "../../model/lord/FashionVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AHeroPage } from "./AHeroPage";
import { FashionUnlockPanel } from "./FashionUnlockPanel";
import { HeroFashionUI } from "./HeroFashionUI";
import { HeroText } from "./HeroText";

/** A hero's wardrobe. */
export class HeroFashionPanel extends AHeroPage<HeroFashionUI> {
    protected override readonly view = HeroFashionUI;
    private unlock: FashionUnlockPanel | null = null;

    constructor() {
        super();
        // No opening sound here, as HeroFashionUI already plays one whenever a page of the
        // wardrobe is shown.
        this.sound_show = null;
    }

    override onPanel({ nameType }: PanelEvent<HeroFashionUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnUnlock") {
            this.unlock ??= new FashionUnlockPanel(this);
            this.unlock.initilize(this._ui.vo);
        } else if (nameType === "btnOn") this.handleOn();
        else if (nameType === "btnOff") this.handleOff();
    }

    unlockCallback(): void {
        this.showChange();
    }

    private handleOn(): void {
        const { vo } = this._ui;
        if (!vo.isOpen) return;
        // Must come before showChange, whose buttons are chosen from the costume's state.
        this.wear(vo);
        EffectManager.addPopLang(HeroText.FASHION_CHANGED, null);
        this.showChange();
        SoundManager.audio.play("AUDIO_PUT_ON");
    }

    private handleOff(): void {
        // Null stands for no costume, so the hero goes back to his usual look.
        this.wear(null);
        this.showChange();
        SoundManager.audio.play("AUDIO_GET_OFF");
    }

    private wear(fashion: FashionVO | null): void {
        this.hero.owner.fashion.wear(this.hero.roleInfo.id, fashion);
    }

    private showChange(): void {
        this._ui.refresh();
        this.needRefresh = true;
    }

    override destroy(): void {
        super.destroy();
        this.unlock?.destroy();
    }
}
