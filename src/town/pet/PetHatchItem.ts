/*
 * Draws one entry of the horizontal hatch list, with a frame that marks the chosen one. The pet
 * data fills the icon and the name, while selection touches nothing but the frame, so either can
 * change without the other.
 */
import type { PetInforVO } from "../../config/pet/PetInforVO";
import { AssetDict } from "../../core/load/AssetDict";
import { AScrollItem } from "../../core/panel/AScrollItem";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { setTouch } from "../../engine/Touch";

/** A kind of pet that can be hatched. */
export class PetHatchItem extends AScrollItem<PetInforVO> {
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    private readonly marker = new MovieClip(AssetDict.getAni("SEQ_KUANG_SELECT"));

    constructor() {
        super("PET_HATCH_ITEM");
        setTouch(this, "self");
        this.marker.position.set(8, 6);
        this.marker.scale.set(1.07);
        this.addChild(this.marker);
        this.selected = false;
    }

    protected override showData({ roleInfo }: PetInforVO): void {
        this.imgIcon.source = roleInfo.icon;
        this.txtName.text = roleInfo.name;
    }

    /**
     * Selection is kept in the marker's visibility alone, so there is no separate flag to hold in
     * step with it. The constructor switches it off, so a new entry starts unmarked.
     */
    override get selected(): boolean {
        return this.marker.visible;
    }
    override set selected(on: boolean) {
        MethodUtils.mcVisible(this.marker, on);
    }
}
