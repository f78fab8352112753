/*
 * Takes the tap on a kind from its view, passes the kind to the owner and hides itself. The kind
 * travels as the event's data, and null there means a closed place.
 */
import { CommonText } from "../../config/CommonText";
import type { PetInforVO } from "../../config/pet/PetInforVO";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PetAltarChooseUI } from "./PetAltarChooseUI";

/** Lets the player choose the kind that is to be bred. */
export class PetAltarChoosePanel extends TweenPanel<PetAltarChooseUI> {
    protected override readonly view = PetAltarChooseUI;

    /**
     * Asks for no more than the callback, so the owner need not be a certain panel.
     */
    constructor(private readonly owner: { chooseCallback(kind: PetInforVO): void }) {
        super();
    }

    override onPanel({ data }: PanelEvent<PetAltarChooseUI, PetInforVO | null>): void {
        // A closed place gets a message and the window stays open for another choice.
        if (!data) {
            EffectManager.addPopLang(CommonText.CLOSED);
            return;
        }
        this.owner.chooseCallback(data);
        this.setVisible(false);
        SoundManager.audio.play("AUDIO_CONFIRM");
    }
}
