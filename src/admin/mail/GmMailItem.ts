import { ConstData } from "../../core/ConstData";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Button } from "../../engine/Button";
import type { Label } from "../../engine/Label";
import type { RewardVO } from "../../model/good/RewardVO";

/** An attachment. */
export class GmMailItem extends AScrollItem<RewardVO> {
    declare readonly txt: Label;
    declare readonly btnDel: Button;

    constructor() {
        super("GM_MAIL_ITEM");
        this.initBtnTouch([this.btnDel]);
    }

    protected override showData({ baseInfo, amount }: RewardVO): void {
        this.txt.text = `${baseInfo.name}×${amount}`;
        this.txt.textColor = ConstData.COLOR[baseInfo.quality];
    }
}
