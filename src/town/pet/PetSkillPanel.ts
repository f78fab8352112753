/*
 * Raises the pet's skill by a step when its page sends an event. The maximum and the required pet
 * level are checked first, then the model makes the change or refuses, and the view is redrawn
 * after a success.
 */
import { SoundManager } from "../../core/sound/SoundManager";
import { raisePetSkill } from "../../model/pet/growPet";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PetChildPanel } from "./PetChildPanel";
import { PetSkillUI } from "./PetSkillUI";
import { PetText } from "./PetText";

/** Raises a pet's own skill. */
export class PetSkillPanel extends PetChildPanel<PetSkillUI> {
    protected override readonly view = PetSkillUI;

    override show(): void {
        super.show();
        this._ui.initilize(this.pet);
    }

    override onPanel(): void {
        const { skillVO, level: petLevel } = this.pet;
        const { level, isMaxLevel } = skillVO;
        if (isMaxLevel) return;
        const { info } = this._ui;
        // The requirement is looked up by the skill's current level, and a pet exactly at the
        // required level passes.
        if (petLevel.v < info.getNeedLevel(level.v)) {
            EffectManager.addPopLang(PetText.LEVEL_TOO_LOW);
            return;
        }
        if (!raisePetSkill(this.pet)) return;
        this._ui.refresh();
        this.needRefresh = true;
        SoundManager.audio.play("AUDIO_SUCCESS");
    }
}
