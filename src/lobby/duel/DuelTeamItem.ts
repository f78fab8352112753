import { ConstData } from "../../core/ConstData";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";

/** A place of a duel team. */
export class DuelTeamItem extends LayoutEUI {
    declare readonly imgBG: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly imgAdd: Image;
    declare readonly groupStar: Box;
    declare readonly txtStar: Label;
    declare readonly txtArmy: Label;
    declare readonly txtName: Label;
    declare readonly txtBR: Label;

    constructor() {
        super("DUEL_HERO_ITEM");
        this.eventMode = "static";
    }

    initData(hero: HeroGameVO | null): void {
        this.imgAdd.visible = !hero;
        for (const part of [this.imgIcon, this.groupStar, this.txtArmy, this.txtName, this.txtBR]) part.visible = !!hero;
        this.imgBG.source = hero?.heroInfo.iconBG ?? "DEPOT_ITEM_BG_png";
        this.imgKuang.source = hero?.heroInfo.iconKuang ?? "GOOD_COLOR_KUANG0_png";
        if (!hero) return;
        const { roleInfo, heroInfo, armyVO, star, br } = hero;
        this.imgIcon.source = roleInfo.icon;
        this.txtName.text = roleInfo.name;
        this.txtName.textColor = ConstData.COLOR[heroInfo.colorIndex];
        this.txtArmy.text = armyVO.baseInfo.name;
        this.txtStar.text = String(star.v);
        this.txtBR.text = String(br.v);
    }
}
