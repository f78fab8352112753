import { ConstData } from "../../core/ConstData";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";

/** A place of the hell team. */
export class HellTeamItem extends LayoutEUI {
    declare readonly imgAdd: Image;
    declare readonly imgBG: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;

    constructor() {
        super("HELL_TEAM_ITEM");
    }

    initData(hero: HeroGameVO | null): void {
        this.imgAdd.visible = !hero;
        for (const part of [this.imgBG, this.imgIcon, this.txtName]) part.visible = !!hero;
        if (!hero) return;
        const { heroInfo, roleInfo } = hero;
        this.imgBG.source = heroInfo.iconBG;
        this.imgIcon.source = roleInfo.icon;
        this.txtName.text = roleInfo.name;
        this.txtName.textColor = ConstData.COLOR[heroInfo.colorIndex];
    }
}
