/*
 * Shows one hero in the selection list, using the same layout name for its row as its base is
 * given here.
 */
import { AHeroChooseItem } from "../../battle/screen/AHeroChooseItem";
import type { Box } from "../../engine/Box";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";

/** A hero who may join a team. */
export class DuelChooseItem extends AHeroChooseItem<HeroGameVO> {
    declare readonly groupTip: Box;

    constructor() {
        super("BATTLE_CHOOSE_ITEM");
        this.groupTip.removeFromParent();
        this.eventMode = "static";
    }

    protected override showData(hero: HeroGameVO): void {
        this.showHero(hero);
        // The mark comes from the hero object itself, which DuelChoosePanel clears before each
        // selection.
        this.isChoose = hero.isChoose;
    }
}
