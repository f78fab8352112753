/*
 * Adds a health label to the shared bird tile, with the share of health as a percentage and a
 * matching colour.
 */
import { Lang } from "../../config/Lang";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { BirdVO } from "../../model/bird/BirdVO";
import { ABirdItem } from "./ABirdItem";

/** A bird in the house and how it feels. */
export class BirdBagItem extends ABirdItem {
    declare readonly txtHP: Label;

    constructor() {
        super("BIRD_BAG_ITEM");
        this.addChild(this.bird);
    }

    protected override showData(bird: BirdVO): void {
        super.showData(bird);
        const { hpPer } = bird;
        // Rounded up, so a bird with a trace of health shows 1% and not 0%.
        this.txtHP.text = `${Lang.BIRD_ATT_NAME[0]}：${Math.ceil(100 * hpPer)}%`;
        // The colour follows the exact share, not the rounded text: 0.795 reads 80% but is still
        // in the accent colour. Exactly 0.5 is accent, exactly 0.8 good.
        this.txtHP.textColor = hpPer < 0.5 ? Ink.lack : hpPer < 0.8 ? Ink.accent : Ink.good;
    }
}
