import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { EffectManager } from "../../core/ui/effects/EffectManager";
import { FashionUnlockPanel } from "./FashionUnlockPanel";
import { HeroChildPanel } from "./HeroChildPanel";
import { HeroFashionUI } from "./HeroFashionUI";

/** A hero's wardrobe. */
export class HeroFashionPanel extends HeroChildPanel {
    private _ui!: HeroFashionUI;
    private unlock: FashionUnlockPanel | null = null;

    constructor() {
        super();
        this.sound_show = null;
    }

    override show(): void {
        super.show();
        this._ui.initilize(this.hero);
    }

    override layout(): void {
        super.layout();
        this._ui = new HeroFashionUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnUnlock") {
            this.unlock ??= new FashionUnlockPanel(this);
            this.unlock.initilize(this._ui.vo);
        } else if (nameType === "btnOn") this.handleOn();
        else if (nameType === "btnOff") this.handleOff();
    }

    unlockCallback(): void {
        this.hero.updateAtt();
        this.showChange();
    }

    private handleOn(): void {
        const { vo } = this._ui;
        if (!vo.isOpen) return;
        this.takeOff();
        vo.status.setv(2);
        EffectManager.addPopLang(361, null);
        this.showChange();
        SoundManager.audio.play("AUDIO_PUT_ON");
    }

    private handleOff(): void {
        this.takeOff();
        this.showChange();
        SoundManager.audio.play("AUDIO_GET_OFF");
    }

    private takeOff(): void {
        const { owner, roleInfo } = this.hero;
        for (const fashion of owner.fashion.getList(roleInfo.id)) if (fashion.isActive) fashion.status.setv(1);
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
