/*
 * Fills a tooltip from a grail's configuration alone, so there is no owner and no reached level.
 * The skill is looked up by its id, and the view copes with a skill that is not found.
 */
import { CommonText } from "../../config/CommonText";
import { ConfigGame } from "../../config/ConfigGame";
import type { GrailInforVO } from "../../config/goods/GrailInforVO";
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import { fitHeight } from "./fitHeight";

export class TipGrailUI extends LayoutEUI {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtExtra: Label;
    declare readonly txtAtt: Label;
    declare readonly txtSkillName: Label;
    declare readonly txtSkill: Label;

    constructor() {
        super("TIP_GRAIL_UI");
        setTouch(this, "none");
    }

    initilize(grail: GrailInforVO): void {
        const skill = ConfigGame.instance.getSkillInfo(grail.skillID);
        this.imgKuang.source = grail.iconKuang;
        this.imgIcon.source = grail.icon;
        this.txtName.text = grail.name;
        this.txtName.textColor = ConstData.COLOR[grail.quality];
        // Both requirements share one label, one on each line.
        this.txtExtra.text = `${Lang.load(CommonText.NEEDS_LEVEL, null, grail.lvLimit)}\n${Lang.load(CommonText.NEEDS_ATTRIBUTE, null, grail.att_limit_str)}`;
        // One attribute per line; an empty list gives an empty text.
        this.txtAtt.text = grail.attList.map(att => att.str).join("\n");
        this.txtSkillName.text = `◆${skill?.name ?? ""}`;
        // Without a skill the call is skipped and the text is empty, while the name line above
        // keeps only its mark.
        this.txtSkill.textFlow = skill?.replaceDes(grail.skill_start_lv, Ink.plain) ?? "";
        // Stacks from txtAtt's position downwards, so txtExtra above does not move the texts
        // however long it is.
        fitHeight(this, this.txtAtt, this.txtSkillName, this.txtSkill);
    }
}
