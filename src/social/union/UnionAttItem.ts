/*
 * Shows one guild skill with its level, bonus, cost and either an upgrade button, a lock or the
 * sign for the highest level. All of it is derived anew in showData from the skill and the lord's
 * level.
 */
import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { AttUtils } from "../../model/hero/AttUtils";
import { LordProxy } from "../../model/lord/LordProxy";
import type { UnionAttVO } from "../../model/lord/UnionAttVO";
import { NeedGroup } from "../../ui/items/NeedGroup";
import { UnionText } from "./UnionText";

/** A guild skill. */
export class UnionAttItem extends AScrollItem<UnionAttVO> {
    declare readonly txtName: Label;
    declare readonly txtAtt: Label;
    declare readonly txtLock: Label;
    declare readonly btnUpgrade: Button;
    declare readonly groupMax: Box;
    private readonly needs = new NeedGroup(3, 13, 70, 68, 0.75, true, this);

    constructor() {
        super("UNION_ATT_ITEM");
        this.initBtnTouch([this.btnUpgrade]);
    }

    protected override showData({ baseInfo, level, isMaxLevel, curAttData, curNeed }: UnionAttVO): void {
        const { needLv, name, mainAtt, attList } = baseInfo;
        // The required level itself is enough: needing 20, a lord of level 20 may learn it.
        const locked = LordProxy.instance.vo.level.v < needLv;
        this.groupMax.visible = isMaxLevel;
        this.txtLock.visible = locked;
        this.txtLock.text = Lang.load(UnionText.LEARN_LEVEL, null, needLv);
        this.btnUpgrade.visible = !isMaxLevel && !locked;
        // Level 0 means not learned yet, so the button offers learning instead of upgrading.
        this.btnUpgrade.text = Lang.load(level.v ? UnionText.UPGRADE : UnionText.LEARN);
        this.txtName.text = `Lv${level.v}${name}`;
        // Without a current bonus the first entry of attList is shown as a preview, in plain ink
        // instead of the good one. That list must not be empty then, or the destructuring throws.
        const { id, num, isPer } = curAttData ?? attList[0];
        const bonus = TxtUtils.setColor(AttUtils.format(id, num.v, "+", isPer), curAttData ? Ink.good : Ink.plain);
        this.txtAtt.textFlow = Lang.HERO_MAIN_LABEL[mainAtt] + bonus;
        this.needs.show(curNeed);
    }
}
