/*
 * Shows one place of a team, either with a hero's face, troops, name, stars and power, or free
 * with a plus sign. initData switches between the two states and can be called repeatedly, so each
 * call sets the visibility of every part concerned.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { showFree, showHero } from "../../ui/faces";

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
        // DuelScrollTeamItem takes this image off the display but still runs this line, so the
        // field has to stay usable there.
        this.imgAdd.visible = !hero;
        for (const part of [this.imgIcon, this.groupStar, this.txtArmy, this.txtName, this.txtBR]) part.visible = !!hero;
        if (!hero) {
            // A free place still needs its background drawn, though the hero's parts are hidden.
            showFree(this);
            return;
        }
        const { armyVO, star, br } = hero;
        showHero(this, hero);
        this.txtArmy.text = armyVO.baseInfo.name;
        this.txtStar.text = String(star.v);
        this.txtBR.text = String(br.v);
    }
}
