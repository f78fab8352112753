/*
 * Draws one hero in the list, with portrait, level, name and stars, and shows whether the row is
 * selected.
 */
import { ConstData } from "../../core/ConstData";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";

/** A hero in the list of the hero window. */
export class HeroMenuItem extends AScrollItem<HeroGameVO> {
    declare readonly imgKuang: Image;
    declare readonly imgFrame: Image;
    declare readonly imgBG: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtStar: Label;

    constructor() {
        super("HERO_MENU_ITEM", true);
        setTouch(this, "self");
    }

    protected override showData({ heroInfo, roleInfo, level, star }: HeroGameVO): void {
        this.imgIcon.source = roleInfo.icon;
        this.imgBG.source = heroInfo.iconBG;
        this.imgFrame.source = heroInfo.iconKuang;
        // Level 12 gives "Lv12" followed directly by the name.
        this.txtName.text = `Lv${level.v}${roleInfo.name}`;
        this.txtName.textColor = ConstData.COLOR[heroInfo.colorIndex];
        this.txtStar.text = String(star.v);
    }

    /**
     * The frame's visibility is itself the stored state, so there is no second flag to keep in
     * step. Getter and setter are overridden together, because a class that defines just one of
     * them hides the inherited other.
     */
    override get selected(): boolean {
        return this.imgKuang.visible;
    }
    override set selected(on: boolean) {
        this.imgKuang.visible = on;
    }
}
