/*
 * Shows one hero in the chooser's list with a tick. The tick's state lives in the hero object, not
 * in this item, so showData can restore it for whichever hero the item is given.
 */
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { showHero } from "../../ui/faces";

/** A hero who may go on the sweep. */
export class SweepChooseItem extends AScrollItem<HeroGameVO> {
    declare readonly imgBG: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtLevel: Label;
    declare readonly txtName: Label;
    declare readonly imgChoose: Image;

    constructor() {
        super("SWEEP_CHOOSE_ITEM");
    }

    protected override showData(hero: HeroGameVO): void {
        showHero(this, hero);
        this.txtLevel.text = `Lv${hero.level.v}`;
        this.imgChoose.visible = hero.isChoose;
    }

    get isChoose(): boolean {
        return this.data.isChoose;
    }
    set isChoose(on: boolean) {
        // Hero and picture are changed together; setting the flag on the hero alone would leave
        // the old tick on screen.
        this.data.isChoose = this.imgChoose.visible = on;
    }
}
