/*
 * Shows quality and growth of a pet, the price of a wash and how many washes are left until a sure
 * one. `refresh` reads all of it from the pet, so it has to run again after a wash.
 */
import { Lang } from "../../config/Lang";
import type { Button } from "../../engine/Button";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { PetGameVO } from "../../model/pet/PetGameVO";
import { PetProxy } from "../../model/pet/PetProxy";
import { NeedGroup } from "../../ui/items/NeedGroup";
import { growText } from "./growText";
import { PetText } from "./PetText";
import { PetWashUI } from "./PetWashUI";

export class PetGrowUI extends PetWashUI {
    declare readonly txtInfor: Label;
    declare readonly txtTip: Label;
    declare readonly btnOK: Button;
    private readonly needs: NeedGroup;

    constructor() {
        super("PET_GROW_UI");
        this.needs = new NeedGroup(2, 0, 262, 100, 1, true, this);
        this.initBtnTouch([this.btnOK]);
    }

    refresh({ quality, grow, isVar, resetNum, petInfo }: PetGameVO): void {
        this.txtInfor.textFlow = growText(quality.v, grow.v, isVar.v > 0);
        this.needs.show(petInfo.growNeeds);
        // With a maximum of 10 and a `resetNum` of 7 the tip names 3. At 10 or more nothing is
        // left, and the other text announces the sure one as next.
        const left = PetProxy.instance.maxResetNum.v - resetNum.v;
        this.txtTip.textFlow = left <= 0 ? Lang.load(PetText.GROWTH_SURE_NEXT) : Lang.load(PetText.GROWTH_SURE_AFTER, Ink.good, left);
    }
}
