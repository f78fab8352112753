import { ConstData } from "../../core/ConstData";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";

/** A hero to choose. */
export class HeroChooseItem extends AScrollItem<HeroGameVO> {
    declare readonly imgBG: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;

    constructor() {
        super("HERO_CHOOSE_ITEM");
        setTouch(this, "self");
        this.on("pointertap", () => this.raise("selectItem"));
    }

    protected override showData({ heroInfo, roleInfo, level }: HeroGameVO): void {
        this.imgBG.source = heroInfo.iconBG;
        this.imgKuang.source = heroInfo.iconKuang;
        this.imgIcon.source = roleInfo.icon;
        this.txtName.text = `Lv${level.v}\n${roleInfo.name}`;
        this.txtName.textColor = ConstData.COLOR[heroInfo.colorIndex];
    }
}
