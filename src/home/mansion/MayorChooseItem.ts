import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import type { VassalVO } from "../../model/hero/VassalVO";

const [POLICY, LOYALTY] = [17, 18];

/** A vassal who could govern. */
export class MayorChooseItem extends AScrollItem<VassalVO> {
    declare readonly imgBG: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtAtt: Label;

    constructor() {
        super("MAYOR_CHOOSE_ITEM");
        setTouch(this, "self");
    }

    protected override showData({ heroInfo, roleInfo, policy, loyal }: VassalVO): void {
        this.imgBG.source = heroInfo.iconBG;
        this.imgKuang.source = heroInfo.iconKuang;
        this.imgIcon.source = roleInfo.icon;
        this.txtName.text = roleInfo.name;
        this.txtName.textColor = ConstData.COLOR[heroInfo.colorIndex];
        this.txtAtt.text = `${Lang.ATT_NAME[POLICY]}:${policy}\n${Lang.ATT_NAME[LOYALTY]}:${loyal.v}`;
    }
}
