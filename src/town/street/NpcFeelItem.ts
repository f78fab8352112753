/*
 * Draws one perk and colours it by whether the visited NPC's favour has reached it. The favour
 * comes from the window opened last, not from the row's data, so the rows must be drawn again when
 * it changes.
 */
import type { FeelInforVO } from "../../config/hero/FeelInforVO";
import { AScrollItem } from "../../core/panel/AScrollItem";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { hearts } from "../../ui/hearts";
import { NpcFuncPanel } from "./NpcFuncPanel";

/** A perk of an NPC, with the affection that unlocks it. */
export class NpcFeelItem extends AScrollItem<FeelInforVO> {
    declare readonly txtNeed: Label;
    declare readonly txtDes: Label;

    constructor() {
        super("NPC_FEEL_ITEM");
    }

    protected override showData({ needFeel, des }: FeelInforVO): void {
        this.txtNeed.textFlow = `${hearts()}${needFeel}`;
        this.txtDes.text = des;
        // Reaching the needed value exactly is enough.
        const colour = NpcFuncPanel.UI.vo.value.v >= needFeel ? Ink.good : Ink.plain;
        this.txtNeed.textColor = this.txtDes.textColor = colour;
    }
}
