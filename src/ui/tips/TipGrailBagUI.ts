/*
 * Fills a tooltip from one owned grail. The kind gives pictures, name and colour, the grail itself
 * its level, owner and attributes, and the skill its own name and text.
 */
import { ConstData } from "../../core/ConstData";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import type { GrailVO } from "../../model/grail/GrailVO";
import { fitHeight } from "./fitHeight";
import { withLevel } from "./withLevel";

export class TipGrailBagUI extends LayoutEUI {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtOwner: Label;
    declare readonly txtAtt: Label;
    declare readonly txtSkillName: Label;
    declare readonly txtSkill: Label;

    constructor() {
        super("TIP_GRAIL_BAG_UI");
        setTouch(this, "none");
    }

    initilize(grail: GrailVO): void {
        const { baseInfo, skillVO, owner } = grail;
        this.imgKuang.source = baseInfo.iconKuang;
        this.imgIcon.source = baseInfo.icon;
        // Level 3 puts "+3" after the name, level 0 leaves the name bare.
        this.txtName.text = withLevel(baseInfo.name, grail.level.v);
        this.txtName.textColor = ConstData.COLOR[baseInfo.quality];
        this.txtOwner.text = owner?.roleInfo.name ?? "";
        this.txtAtt.textFlow = grail.splitAttStr;
        this.txtSkillName.text = `◆${withLevel(skillVO.baseInfo.name, skillVO.level.v)}`;
        this.txtSkill.textFlow = skillVO.baseInfo.replaceDes(1, Ink.plain);
        // The texts must be set by now. With txtAtt at y 100 and heights of 40, 20 and 60, the
        // other two land at 152 and 184, and the view becomes 270 high.
        fitHeight(this, this.txtAtt, this.txtSkillName, this.txtSkill);
    }
}
