/*
 * Draws a piece of equipment as a row with icon, name, score and a tip with the details. The hero
 * of the open hero window decides the rest: if his level is high enough the row has a button to
 * put the piece on, otherwise it states the level required.
 */
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { EquipVO } from "../../model/equip/EquipVO";
import { StringTip } from "../../ui/tips/StringTip";
import { HeroUI } from "../hero/HeroUI";
import { EquipText } from "./EquipText";
import { titleOf } from "./titleOf";

/** A piece of the bag that the hero may put on once he has its level. */
export class EquipChooseItem extends AScrollItem<EquipVO> {
    declare readonly imgBG: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtScore: Label;
    declare readonly txtNeed: Label;
    declare readonly btnPut: Button;
    /**
     * Belongs to the row and is tied to its icon once; showData merely changes the text.
     */
    private readonly tip = new StringTip();

    constructor() {
        super("EQUIP_CHOOSE_ITEM");
        this.tip.setTarget(this.imgIcon);
        this.initBtnTouch([this.btnPut]);
    }

    protected override showData(equip: EquipVO): void {
        const { equipInfo, quality, score } = equip;
        this.tip.setData(`${titleOf(equip)}\n${equip.extraStr}\n\n${equip.attDes}`);
        this.imgBG.source = equipInfo.iconBG;
        this.imgIcon.source = equipInfo.icon;
        this.txtName.text = equipInfo.name;
        this.txtName.textColor = ConstData.COLOR[quality];
        this.txtScore.text = String(score);
        // The hero window must be open, since shown is read without a check. For a piece of level
        // 50 a hero of 50 gets the button and one of 49 the notice.
        this.btnPut.visible = HeroUI.shown!.vo.level.v >= equipInfo.limitLevel;
        this.txtNeed.visible = !this.btnPut.visible;
        // Set even while hidden, so no text of an earlier piece can remain.
        this.txtNeed.text = Lang.load(EquipText.WEAR_LEVEL, null, equipInfo.limitLevel);
    }
}
