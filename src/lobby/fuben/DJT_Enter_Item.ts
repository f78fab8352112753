/*
 * Shows one challenger's name, figure and state, and passes a tap on its button up as
 * `selectItem`. The item decides nothing about the battle; the trial's panel receives the event
 * and checks again.
 */
import { row } from "../../config/row";
import { ConstData } from "../../core/ConstData";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { HeroSkinMC } from "../../home/hero/HeroSkinMC";
import type { DJT_Hero_VO } from "../../model/fuben/DJT_Hero_VO";

/** A challenger of the trial. */
export class DJT_Enter_Item extends AScrollItem<DJT_Hero_VO> {
    declare readonly txtName: Label;
    declare readonly imgTip: Image;
    declare readonly btnEnter: Button;
    private readonly figure = new HeroSkinMC();

    constructor() {
        super("DJT_ENTER_ITEM");
        this.figure.position.set(110, 170);
        this.figure.scale.set(1.4);
        // The figure is added last and so lies above the layout. Without this it could catch taps
        // meant for the button.
        this.figure.eventMode = "none";
        this.addChild(this.figure);
        this.btnEnter.on("pointertap", () => this.raise("selectItem"));
    }

    protected override showData({ baseInfo, status }: DJT_Hero_VO): void {
        const role = row("role", baseInfo.roleID);
        this.txtName.text = role.name;
        // Name and colour come from two tables, `role` and `hero`, under the same role id, so the
        // id has to exist in both.
        this.txtName.textColor = ConstData.COLOR[row("hero", baseInfo.roleID).colorIndex];
        this.imgTip.visible = status.v > 0;
        // A status above 0 swaps the button for the mark; the two are never visible together.
        this.btnEnter.visible = !this.imgTip.visible;
        this.figure.show(role.skinID);
    }
}
