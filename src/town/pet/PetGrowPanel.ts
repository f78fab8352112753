import { must } from "../../config/row";
import { MathUtils } from "../../core/utils/MathUtils";
import type { NeedVO } from "../../model/good/NeedVO";
import { PetProxy } from "../../model/pet/PetProxy";
import { PetUtils } from "../../model/pet/PetUtils";
import { PetGrowResultPanel } from "./PetGrowResultPanel";
import { PetGrowUI } from "./PetGrowUI";
import { PetGrowWashData } from "./PetGrowWashData";
import { PetWashPanel } from "./PetWashPanel";

/** A sure wash brings at least this quality, and rarely the next. */
const SURE_QUALITY = 4;
const SURE_ODDS = 80;

/** Rerolls quality and growth of a pet. */
export class PetGrowPanel extends PetWashPanel<PetGrowUI, PetGrowWashData> {
    protected override readonly view = PetGrowUI;

    protected newResult(): PetGrowResultPanel {
        return new PetGrowResultPanel(this);
    }

    protected get needs(): NeedVO[] {
        return this.pet.petInfo.growNeeds;
    }

    protected prepare(): () => PetGrowWashData {
        const { resetNum, isVar } = this.pet;
        const sure = resetNum.v >= PetProxy.instance.maxResetNum.v;
        resetNum.setv(sure ? 0 : resetNum.v + 1);
        return () => {
            const quality = sure ? SURE_QUALITY + (MathUtils.checkOdds(SURE_ODDS) ? 0 : 1) : PetUtils.randQuality;
            const row = must(PetProxy.instance.getGrowInfo(quality), "pet_grow", quality);
            return new PetGrowWashData(quality, isVar.v > 0 ? row.randVar : row.randNormal);
        };
    }
}
