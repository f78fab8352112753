/*
 * Shows one hero of the sweep team, or a free place when there is none. initData may be called
 * again and again, as it sets the visibility of icon, level and name each time.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { showFree, showHero } from "../../ui/faces";

/** A place in the sweep team. */
export class SweepTeamItem extends LayoutEUI {
    declare readonly imgBG: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtLevel: Label;
    declare readonly txtName: Label;

    vo: HeroGameVO | null = null;

    constructor() {
        super("SWEEP_TEAM_ITEM");
        this.eventMode = "static";
        this.cursor = "pointer";
    }

    initData(hero: HeroGameVO | null): void {
        this.vo = hero;
        for (const part of [this.imgIcon, this.txtLevel, this.txtName]) part.visible = !!hero;
        // Leaves before the hero's level is read, which null does not have.
        if (!hero) {
            showFree(this, 4);
            return;
        }
        showHero(this, hero);
        this.txtLevel.text = `Lv${hero.level.v}`;
    }
}
