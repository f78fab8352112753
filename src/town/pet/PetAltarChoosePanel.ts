import type { PetInforVO } from "../../config/pet/PetInforVO";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PetAltarChooseUI } from "./PetAltarChooseUI";

/** Lets the player choose the kind that is to be bred. */
export class PetAltarChoosePanel extends TweenPanel {
    constructor(private readonly owner: { chooseCallback(kind: PetInforVO): void }) {
        super();
    }

    override layout(): void {
        super.layout();
        this.addCenter(new PetAltarChooseUI(), Layers.popLayer);
    }

    override onPanel({ data }: PanelEvent): void {
        if (!data) {
            EffectManager.addPopLang(441);
            return;
        }
        this.owner.chooseCallback(data as PetInforVO);
        this.setVisible(false);
        SoundManager.audio.play("AUDIO_CONFIRM");
    }
}
