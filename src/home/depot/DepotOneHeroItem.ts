/*
 * Shows one hero as a card, or hides the card when there is none. The hero is also kept in a
 * field, from which the parent view reads it when the card is tapped.
 */
import type { HeroInforVO } from "../../config/hero/HeroInforVO";
import { row } from "../../config/row";
import { ConstData } from "../../core/ConstData";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";

export class DepotOneHeroItem extends LayoutEUI {
    declare readonly imgBG: Image;
    declare readonly imgIcon: Image;
    declare readonly imgKuang: Image;
    declare readonly imgMain: Image;
    declare readonly txtName: Label;
    hero: HeroInforVO | null = null;

    constructor() {
        super("DEPOT_ONE_HERO_ITEM");
        setTouch(this, "self");
    }

    initData(hero: HeroInforVO | null): void {
        // Stored before the early return, so that a reused card given null does not keep the hero
        // of an earlier call. Its old pictures remain, but the card is invisible.
        this.hero = hero;
        this.visible = !!hero;
        if (!hero) return;
        const role = row("role", hero.id);
        this.imgBG.source = hero.iconBG;
        this.imgKuang.source = hero.iconKuang;
        this.imgIcon.source = role.icon;
        this.imgMain.source = role.iconMain;
        this.txtName.text = role.name;
        this.txtName.textColor = ConstData.COLOR[hero.colorIndex];
    }
}
