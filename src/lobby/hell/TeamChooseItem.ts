/*
 * Fills a row of the team choice with a hero's face, loyalty and chosen mark.
 */
import { AHeroChooseItem } from "../../battle/screen/AHeroChooseItem";
import type { Label } from "../../engine/Label";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";

/** A hero who may join the team. */
export class TeamChooseItem extends AHeroChooseItem<HeroGameVO> {
    declare readonly txtLoyal: Label;

    constructor() {
        super("TEAM_CHOOSE_ITEM");
    }

    protected override showData(hero: HeroGameVO): void {
        this.showHero(hero);
        this.txtLoyal.text = String(hero.curLoyal.v);
        // Taken from the hero at each filling, so an item reused for another hero doesn't keep the
        // old mark.
        this.isChoose = hero.isChoose;
    }
}
