/*
 * Shows a battle item with its remaining uses and lets the base class handle using it. Assigning
 * data fills the empty slot, and from then on overUpdate() follows the skill's counter. The last
 * drawn count is remembered, so text and filters change when the number does.
 */
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { SkillPutItem } from "../../skill/SkillPutItem";
import type { PackGoodData } from "../manager/PackGoodData";

/** Uses a battle item. */
export class BattlePackItem extends SkillPutItem {
    declare readonly txtLabel: Label;
    declare readonly imgIcon: Image;
    declare readonly imgKuang: Image;
    declare readonly txtLimit: Label;
    private good: PackGoodData | null = null;
    /**
     * No real count equals -1, so the first overUpdate() draws.
     */
    private left = -1;

    constructor() {
        super("BATTLE_PACK_ITEM");
    }

    get data(): PackGoodData | null {
        return this.good;
    }
    set data(good: PackGoodData) {
        this.good = good;
        this.initSkill(good.skill);
        this.txtLabel.removeFromParent();
        this.imgIcon.source = good.vo.baseInfo.icon;
        this.imgKuang.source = good.vo.baseInfo.iconKuang;
        this.imgIcon.visible = this.imgKuang.visible = this.txtLimit.visible = true;
        this.overUpdate();
    }

    protected override overUpdate(): void {
        const { cur, total } = this.good!.skill;
        if (cur.v === this.left) return;
        this.left = cur.v;
        this.txtLimit.text = `${cur.v}/${total.v}`;
        // With 2 of 3 left the text is "2/3" in the good colour and the images keep their colours;
        // at "0/3" the text shows lack and both images turn grey.
        this.txtLimit.textColor = cur.v > 0 ? Ink.good : Ink.lack;
        for (const image of [this.imgIcon, this.imgKuang]) FilterUtils.gray(image, cur.v <= 0);
    }
}
