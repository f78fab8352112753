/*
 * Draws one recipe as a row of the list in EquipMakeUI, with the name of the piece and a lock that
 * depends on the lord's level.
 */
import type { EquipMakeInforVO } from "../../config/goods/EquipMakeInforVO";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import { LordProxy } from "../../model/lord/LordProxy";

/** A recipe for equipment, locked until the lord has its level. */
export class EquipMakeItem extends AScrollItem<EquipMakeInforVO> {
    declare readonly txt: Label;
    declare readonly imgLock: Image;
    declare readonly imgDown: Image;
    declare readonly imgUp: Image;

    constructor() {
        super("EQUIP_MAKE_ITEM");
        setTouch(this, "self");
    }

    protected override showData({ equipInfo }: EquipMakeInforVO): void {
        this.txt.text = equipInfo.name;
        // The comparison is strict: with a limit of 20 a lord at level 19 sees the lock, and at
        // level 20 it is gone.
        this.imgLock.visible = LordProxy.instance.vo.level.v < equipInfo.limitLevel;
    }

    /**
     * There is no separate field for the selection: the visibility of imgDown is the state, and
     * the setter keeps imgUp opposite to it.
     */
    override get selected(): boolean {
        return this.imgDown.visible;
    }
    override set selected(on: boolean) {
        this.imgDown.visible = on;
        this.imgUp.visible = !on;
    }
}
