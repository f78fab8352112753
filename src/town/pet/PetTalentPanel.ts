import { ConfigGame } from "../../config/ConfigGame";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { Ink } from "../../engine/inks";
import { NeedUtils } from "../../model/good/NeedUtils";
import { SkillGameVO } from "../../model/hero/SkillGameVO";
import { PetUtils } from "../../model/pet/PetUtils";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PetChildPanel } from "./PetChildPanel";
import { PetTalentUI } from "./PetTalentUI";

/** Skills that pets can have as talents. */
const TALENT = 8;

/** Rerolls all talents of a pet. */
export class PetTalentPanel extends PetChildPanel<PetTalentUI> {
    protected override readonly view = PetTalentUI;

    override show(): void {
        super.show();
        this._ui.refresh(this.pet);
    }

    override onPanel(): void {
        if (!NeedUtils.isLack(this.pet.petInfo.talentNeeds)) void this.draw();
    }

    private async draw(): Promise<void> {
        const { pet } = this;
        NeedUtils.useMulti(pet.petInfo.talentNeeds);
        const rows = ConfigGame.instance.dict.skill.filter(({ label }) => label === TALENT);
        pet.talentArr = Array.from({ length: PetUtils.randTalentNum }, () => {
            const talent = new SkillGameVO(ArrayUtils.randomOne(rows, true));
            talent.level.setv(MathUtils.randomIntWithMax(1, talent.baseInfo.maxLevel));
            return talent;
        });
        await StoreProxy.instance.saveAwait();
        this._ui.refresh(pet);
        this.needRefresh = true;
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
    }
}
