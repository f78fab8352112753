/*
 * Shows one privilege for the level held in the static curInfo, not for a level stored in the row.
 * VipUI.changePage therefore sets curInfo before it fills the scroller, since showData reads it as
 * it draws.
 */
import type { Vip_Func_Infor_VO } from "../../config/pay/Vip_Func_Infor_VO";
import type { VipInforVO } from "../../config/pay/VipInforVO";
import { AScrollItem } from "../../core/panel/AScrollItem";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";

/** A privilege as the level on the page has it. */
export class VipItem extends AScrollItem<Vip_Func_Infor_VO> {
    /**
     * One value shared by all items, so two lists for different levels cannot be drawn side by
     * side.
     */
    static curInfo: VipInforVO;

    declare readonly txtNew: Label;
    declare readonly txtTitle: Label;
    declare readonly txtParam: Label;

    constructor() {
        super("VIP_ITEM");
    }

    protected override showData(row: Vip_Func_Infor_VO): void {
        const { id } = VipItem.curInfo;
        const isNew = row.checkNew(id);
        this.txtNew.visible = isNew;
        this.txtTitle.text = row.title;
        this.txtTitle.textColor = isNew ? Ink.gold : Ink.plain;
        this.txtParam.text = row.replaceDes(id);
    }
}
