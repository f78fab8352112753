import { ConstData } from "../../core/ConstData";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { LordProxy } from "../../model/lord/LordProxy";

/** A place of the team, in the order in which it fights. */
export class SoloTeamItem extends LayoutEUI {
    declare readonly txtIndex: Label;
    declare readonly imgBG: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;

    constructor(index: number) {
        super("SOLO_TEAM_ITEM");
        this.txtIndex.text = String(index);
        this.eventMode = "static";
    }

    showHero(id: number): void {
        const hero = LordProxy.instance.vo.hero.getVO(id);
        this.imgBG.source = hero?.heroInfo.iconBG ?? "DEPOT_ITEM_BG_png";
        this.imgKuang.source = hero?.heroInfo.iconKuang ?? "GOOD_COLOR_KUANG0_png";
        this.imgIcon.visible = this.txtName.visible = !!hero;
        if (!hero) return;
        this.imgIcon.source = hero.roleInfo.icon;
        this.txtName.text = hero.roleInfo.name;
        this.txtName.textColor = ConstData.COLOR[hero.heroInfo.colorIndex];
    }
}
