/*
 * Draws one recipe in the forge's list, with the grail's name in the colour of its quality and a
 * mark if it is owned.
 */
import type { Grail_Make_Infor_VO } from "../../config/goods/Grail_Make_Infor_VO";
import { ConstData } from "../../core/ConstData";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import { GrailProxy } from "../../model/grail/GrailProxy";

/** A grail that can be forged. */
export class GrailMakeItem extends AScrollItem<Grail_Make_Infor_VO> {
    declare readonly imgUp: Image;
    declare readonly imgDown: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    /** Marks what the lord owns. */
    declare readonly imgTip: Image;

    constructor() {
        super("GRAIL_MAKE_ITEM");
        setTouch(this, "self");
    }

    protected override showData({ id, grailInfo }: Grail_Make_Infor_VO): void {
        // The recipe must have its grailInfo; without one this destructuring throws.
        const { icon, name, quality } = grailInfo!;
        this.imgIcon.source = icon;
        this.txtName.text = name;
        this.txtName.textColor = ConstData.COLOR[quality];
        // Ownership is read only when the data is shown, so a newly forged grail needs a refresh
        // of the list, which confirmOK in GrailMakePanel asks for.
        this.imgTip.visible = GrailProxy.instance.isExist(id);
    }

    /**
     * The visible image is itself the state; no separate flag is kept. Getter and setter are
     * overridden together, because an accessor defined with only one of them would hide the other
     * in the base class.
     */
    override get selected(): boolean {
        return this.imgDown.visible;
    }
    override set selected(on: boolean) {
        this.imgDown.visible = on;
        this.imgUp.visible = !on;
    }
}
