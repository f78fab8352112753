/*
 * Shows a place of the team either with its hero or, when empty, with the add sign.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { showHero } from "../../ui/faces";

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
        // Set both ways, because a place is filled again when the team changes and must then hide
        // what the last hero left. showHero is reached only with a hero.
        for (const part of [this.imgBG, this.imgIcon, this.txtName]) part.visible = !!hero;
        if (!hero) return;
        showHero(this, hero);
    }
}
