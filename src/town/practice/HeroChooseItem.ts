/*
 * Shows one hero in the list of choices, with level and name on two lines. A tap anywhere on the
 * item is raised as selectItem, which HeroChoosePanel takes as the choice.
 */
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { showHero } from "../../ui/faces";

/** A hero to choose. */
export class HeroChooseItem extends AScrollItem<HeroGameVO> {
    declare readonly imgBG: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;

    constructor() {
        super("HERO_CHOOSE_ITEM");
        // The item itself takes the touch, so its images need no listeners of their own.
        setTouch(this, "self");
        this.on("pointertap", () => this.raise("selectItem"));
    }

    protected override showData(hero: HeroGameVO): void {
        showHero(this, hero, `Lv${hero.level.v}\n${hero.roleInfo.name}`);
    }
}
