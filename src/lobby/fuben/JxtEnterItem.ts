/*
 * Shows a hero's background, icon and name in a list, and marks the chosen one with `imgChoose`.
 * The visibility of that image is itself the selected state, so there is no second flag to keep in
 * step.
 */
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";

/** A hero whose copies can be fought. */
export class JxtEnterItem extends AScrollItem<HeroGameVO> {
    declare readonly imgBG: Image;
    declare readonly imgChoose: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;

    constructor() {
        super("JXT_ENTER_ITEM");
        this.interactiveChildren = false;
    }

    protected override showData({ heroInfo, roleInfo }: HeroGameVO): void {
        this.imgBG.source = heroInfo.iconBG;
        this.imgIcon.source = roleInfo.icon;
        this.txtName.text = roleInfo.name;
    }

    /**
     * Getter and setter are overridden together, because an accessor defined with one half hides
     * the inherited other half.
     */
    override get selected(): boolean {
        return this.imgChoose.visible;
    }
    override set selected(on: boolean) {
        this.imgChoose.visible = on;
    }
}
