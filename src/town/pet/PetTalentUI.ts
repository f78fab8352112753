/*
 * Shows the price of a new draw and the talents the pet has now. PetTalentPanel calls refresh when
 * it opens and again after a saved draw.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Button } from "../../engine/Button";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { tapOnce } from "../../engine/SecondTap";
import type { PetGameVO } from "../../model/pet/PetGameVO";
import { NeedGroup } from "../../ui/items/NeedGroup";

export class PetTalentUI extends LayoutEUI {
    declare readonly txtInfor: Label;
    declare readonly btnOK: Button;
    private readonly needs: NeedGroup;

    constructor() {
        super("PET_TALENT_UI");
        this.needs = new NeedGroup(2, 0, 280, 100, 1, true, this);
        this.initBtnTouch([this.btnOK]);
        tapOnce(this.btnOK);
    }

    refresh({ petInfo, talentArr }: PetGameVO): void {
        this.needs.show(petInfo.talentNeeds);
        // Each talent becomes one line, its name coloured and its description plain. A pet without
        // talents gives an empty string from join, which is falsy, so the text for no talent takes
        // its place.
        this.txtInfor.textFlow =
            talentArr.map(({ baseInfo, des }) => `${TxtUtils.setColor(`${baseInfo.name}·`, Ink.accent)}${des}`).join("\n") ||
            Lang.load(CommonText.NO_TALENT);
    }
}
