import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { showHero } from "./showHero";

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
        this.imgBG.source = hero?.heroInfo.iconBG ?? "DEPOT_ITEM_BG_png";
        this.imgKuang.source = hero?.heroInfo.iconKuang ?? "GOOD_COLOR_KUANG4_png";
        if (hero) showHero(this, hero);
    }
}
