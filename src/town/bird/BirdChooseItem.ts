/*
 * Draws one bird as a row of a scrolling list, with icon, coloured name, power and health.
 * showData fills the row from the bird it is given, and the selected accessors show or hide a
 * marker image.
 */
import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { BirdVO } from "../../model/bird/BirdVO";
import { BirdText } from "./BirdText";
import { healthOf, levelName, writeInQuality } from "./showBird";

export class BirdChooseItem extends AScrollItem<BirdVO> {
    declare readonly btnIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtAtt: Label;
    declare readonly imgChoose: Image;

    constructor() {
        super("BIRD_CHOOSE_ITEM");
    }

    protected override showData(bird: BirdVO): void {
        const { baseInfo, quality, br, curHP, hpPer } = bird;
        this.btnIcon.source = baseInfo.icon;
        writeInQuality(this.txtName, quality.v, levelName(bird));
        this.txtAtt.textFlow = `${Lang.load(BirdText.POWER, null, br.v)}\n${Lang.BIRD_ATT_NAME[0]}：${healthOf(bird)}`;
        // The order of the tests matters: no health left gives the lack colour first, then a share
        // of 0.8 or more gives good, and the rest falls to accent, as with 0.5.
        this.txtAtt.textColor = curHP.v <= 0 ? Ink.lack : hpPer >= 0.8 ? Ink.good : Ink.accent;
    }

    /**
     * The marker's visibility is the only record of the selection, so hiding it for another reason
     * would also deselect the row.
     */
    override get selected(): boolean {
        return this.imgChoose.visible;
    }
    override set selected(on: boolean) {
        this.imgChoose.visible = on;
    }
}
