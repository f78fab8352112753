/*
 * Shows one latent as a line of text on a background. An open one gives its attributes in the good
 * colour, a closed one is greyed and gives the price of opening it.
 */
import { DefineData } from "../../config/DefineData";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import type { NeedVO } from "../../model/good/NeedVO";
import type { PetLatentVO } from "../../model/pet/PetLatentVO";
import { PetText } from "./PetText";

/** A latent of a pet, or what opening it takes. */
export class PetLatentItem extends LayoutEUI {
    declare readonly imgBG: Image;
    declare readonly txtInfor: Label;
    /**
     * Must be assigned before refresh(), which reads everything from it.
     */
    vo!: PetLatentVO;

    constructor() {
        super("PET_LATENT_ITEM");
        setTouch(this, "self");
    }

    refresh(): void {
        const { isOpen, index } = this.vo;
        FilterUtils.gray(this.imgBG, !isOpen);
        this.txtInfor.textColor = isOpen ? Ink.good : Ink.plain;
        // The latent's own index picks its price, so latent 2 reads PET_LATENT_NEED[2]. The
        // price's colour is worked out at each refresh and follows need.isLack at that moment.
        this.txtInfor.textFlow = isOpen ? this.vo.attStr : unlockText(DefineData.PET_LATENT_NEED[index]);
    }
}

const unlockText = (need: NeedVO): string => Lang.load(PetText.LATENT_PRICE, need.isLack ? Ink.lack : Ink.good, need.parseInfor());
