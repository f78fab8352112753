/*
 * Shows one soul of a pet by its place in the pet's list, with a tip image when it can be raised.
 * The soul is looked up afresh on each use, so initData() must have set the pet before anything
 * reads it.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import { NeedUtils } from "../../model/good/NeedUtils";
import type { PetGameVO } from "../../model/pet/PetGameVO";
import type { PetSoulVO } from "../../model/pet/PetSoulVO";

/** One of the four souls of a pet. */
export class PetSoulItem extends LayoutEUI {
    declare readonly imgIcon: Image;
    declare readonly txtLevel: Label;
    declare readonly imgTip: Image;
    protected pet!: PetGameVO;

    constructor(readonly index: number) {
        super("PET_SOUL_ITEM");
        setTouch(this, "self");
    }

    get vo(): PetSoulVO {
        return this.pet.soulArr[this.index];
    }

    initData(pet: PetGameVO): void {
        this.pet = pet;
        this.refresh();
    }

    refresh(): void {
        const { baseInfo, level } = this.vo;
        this.imgIcon.source = baseInfo.icon;
        this.txtLevel.text = `Lv${level.v}`;
        // Level 0 is a soul not yet learned, so its label is hidden.
        this.txtLevel.visible = level.v > 0;
        this.imgTip.visible = this.canRaise;
    }

    protected get canRaise(): boolean {
        const { baseInfo, level, isMaxLevel } = this.vo;
        // The maximum is tested first, so the level and cost tables are not read for a step that
        // does not exist. A soul at level 2 reads entry 2, the requirement for reaching level 3.
        return !isMaxLevel && this.pet.level.v >= baseInfo.levelList[level.v].v && !NeedUtils.isLack(baseInfo.getNeedList(level.v), false);
    }
}
