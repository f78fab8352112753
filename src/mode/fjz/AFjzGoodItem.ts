import { ConstData } from "../../core/ConstData";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { FjzGoodVO } from "./FjzGoodVO";

/** A good of the ambush in a list: its name in the colour of its quality, and what it does. */
export abstract class AFjzGoodItem extends AScrollItem<FjzGoodVO> {
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtDes: Label;

    protected override showData({ icon, name, quality, des }: FjzGoodVO): void {
        this.imgIcon.source = icon;
        this.txtName.text = name;
        this.txtName.textColor = ConstData.COLOR[quality];
        this.txtDes.textFlow = des;
    }
}
