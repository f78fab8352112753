/*
 * Fills a lot with a good and its amount, for draws that bring no hero and for hexagrams.
 */
import { ConstData } from "../../core/ConstData";
import type { Label } from "../../engine/Label";
import type { Divine_Reward_Good_VO } from "../../model/town/Divine_Reward_Good_VO";
import { DivineResultItem } from "./DivineResultItem";

export class Divine_Result_Good_Item extends DivineResultItem<Divine_Reward_Good_VO> {
    declare readonly txtAmount: Label;

    constructor() {
        super("DIVINE_RESULT_ITEM0");
    }

    override initData(result: Divine_Reward_Good_VO): void {
        super.initData(result);
        const { baseInfo, amount } = result.rewardVO;
        this.imgIcon.source = baseInfo.icon;
        this.imgKuang.source = baseInfo.iconKuang;
        this.txtName.text = baseInfo.name;
        // The good's quality is the index into the colour table, so it must stay within that
        // table.
        this.txtName.textColor = ConstData.COLOR[baseInfo.quality];
        this.txtAmount.text = String(amount);
        // Needs no check for hexagrams or draws: the result itself carries the flag.
        if (result.lucky) this.showLucky();
    }
}
