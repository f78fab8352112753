/*
 * Draws one bird as a tile of the cooking grid, with its icon, level and name. showData also picks
 * a frame that matches the bird's quality, and the selected accessors show or hide that same
 * frame.
 */
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { BirdVO } from "../../model/bird/BirdVO";
import { writeInQuality } from "./showBird";

export class BirdCookItem extends AScrollItem<BirdVO> {
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly imgChoose: Image;

    constructor() {
        super("BIRD_COOK_ITEM");
    }

    protected override showData({ baseInfo, level, quality }: BirdVO): void {
        this.imgIcon.source = baseInfo.icon;
        writeInQuality(this.txtName, quality.v, `Lv${level.v}\n${baseInfo.name}`);
        // The quality is part of the asset name, so quality 3 asks for GOOD_COLOR_KUANG3_png and a
        // new quality needs an asset named to match.
        this.imgChoose.source = `GOOD_COLOR_KUANG${quality.v}_png`;
    }

    override get selected(): boolean {
        return this.imgChoose.visible;
    }
    override set selected(on: boolean) {
        this.imgChoose.visible = on;
    }
}
