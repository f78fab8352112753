/*
 * One row in the list of talents, with a tip on its icon that describes the skill. Like the rows
 * for goods, it only raises an event on a tap and takes its chosen state from PackProxy each time
 * it is shown.
 */
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { TalentVO } from "../../model/lord/TalentVO";
import { PackProxy } from "../../model/option/PackProxy";
import { TapTip } from "../../ui/tips/TapTip";

/** A talent skill that the lord has learned. */
export class PackMenuSkillItem extends AScrollItem<TalentVO> {
    declare readonly imgIcon: Image;
    declare readonly txtInfor: Label;
    declare readonly imgUse: Image;
    declare readonly btnOn: Button;
    private readonly tip: TapTip<"PAPER">;

    constructor() {
        super("PACK_MENU_SKILL_ITEM");
        this.tip = new TapTip("PAPER", this.imgIcon);
        this.initBtnTouch([this.btnOn]);
    }

    protected override showData({ baseInfo, skillInfo, level, icon, name }: TalentVO): void {
        const { talent } = PackProxy.instance;
        const chosen = talent.includes(baseInfo.id);
        // A talent without skillInfo would fail here, so the list must hold only talents that have
        // a skill.
        this.tip.setData(`【${skillInfo!.name}】\n${skillInfo!.extraDes}\n\n${skillInfo!.replaceDes(level.v)}`);
        this.imgIcon.source = icon;
        this.txtInfor.text = `${name}\nLv${level.v}`;
        this.imgUse.visible = chosen;
        // The limit of three matches the places in PackUI, so a full set hides the button in every
        // row.
        this.btnOn.visible = !chosen && talent.length < 3;
    }

    protected override onDown(): void {
        this.raise("selectSkill");
    }
}
