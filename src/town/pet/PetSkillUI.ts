/*
 * Shows the pet's skill with its text, and either the cost of the next level or the note that it
 * is at its maximum. initilize() finds the skill's row, which the panel also reads for its level
 * check, and refresh() redraws everything from the current skill.
 */
import type { Skill_Pet_Infor_VO } from "../../config/hero/Skill_Pet_Infor_VO";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Label } from "../../engine/Label";
import { tapOnce } from "../../engine/SecondTap";
import type { PetGameVO } from "../../model/pet/PetGameVO";
import { NeedItem } from "../../ui/items/NeedItem";
import { PetText } from "./PetText";

export class PetSkillUI extends LayoutEUI {
    declare readonly txtDes: Label;
    declare readonly txtLevel: Label;
    declare readonly groupMax: Box;
    declare readonly btnOK: Button;
    info!: Skill_Pet_Infor_VO;
    private vo!: PetGameVO;
    private readonly need = new NeedItem();

    constructor() {
        super("PET_SKILL_UI");
        this.need.position.set(440, 266);
        this.addChild(this.need);
        this.initBtnTouch([this.btnOK]);
        tapOnce(this.btnOK);
    }

    initilize(pet: PetGameVO): void {
        this.vo = pet;
        this.info = row("skill_pet", pet.skillVO.baseInfo.id);
        this.refresh();
    }

    refresh(): void {
        const { baseInfo, level, des, isMaxLevel } = this.vo.skillVO;
        this.txtDes.textFlow = `Lv${level.v}${baseInfo.name}\n${des}`;
        this.groupMax.visible = isMaxLevel;
        this.btnOK.visible = this.need.visible = !isMaxLevel;
        // At the maximum the tables are not asked for a next step, and the cost item is emptied.
        this.need.data = isMaxLevel ? null : this.info.getNeedVO(level.v);
        // Zero stands for no requirement, and as no level is below it, the label stays hidden at
        // the maximum. A pet at level 12 with 15 required sees the label, while the button remains
        // and the panel refuses the press.
        const needLevel = isMaxLevel ? 0 : this.info.getNeedLevel(level.v);
        this.txtLevel.visible = this.vo.level.v < needLevel;
        this.txtLevel.text = Lang.load(PetText.SKILL_LEVEL, null, needLevel);
    }
}
