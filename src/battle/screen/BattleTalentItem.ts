/*
 * Shows a talent with its remaining uses and its cooldown. Each overUpdate() compares the skill's
 * counter with the last drawn one, then shows either the cooldown or, at zero, the grey final
 * state. That state is final: once reached, later updates return at once.
 */
import { FilterUtils } from "../../core/utils/FilterUtils";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { Skill_Put_Time_Item } from "../../skill/Skill_Put_Time_Item";
import type { PackTalentData } from "../manager/PackTalentData";

/** Uses a talent of the lord. */
export class BattleTalentItem extends Skill_Put_Time_Item {
    declare readonly txtLabel: Label;
    declare readonly txtLimit: Label;
    private talent: PackTalentData | null = null;
    private left = -1;
    /** Used up for this battle. */
    private finished = false;

    constructor() {
        super("BATTLE_TALENT_ITEM");
    }

    get data(): PackTalentData | null {
        return this.talent;
    }
    set data(talent: PackTalentData) {
        this.talent = talent;
        this.initSkill(talent.skill);
        this.txtLabel.removeFromParent();
        this.imgIcon.source = talent.skill.baseInfo.icon;
        this.imgIcon.visible = this.txtLimit.visible = true;
        this.overUpdate();
    }

    protected override overUpdate(): void {
        if (this.finished) return;
        const { cur, total } = this.talent!.skill;
        // Set before the text is drawn, because the colour depends on it: "1/2" is good, "0/2"
        // shows lack.
        this.finished = cur.v <= 0;
        if (cur.v !== this.left) {
            this.left = cur.v;
            this.txtLimit.text = `${cur.v}/${total.v}`;
            this.txtLimit.textColor = this.finished ? Ink.lack : Ink.good;
        }
        if (this.finished) {
            // The last use may have started a cooldown, which would go on showing on a talent that
            // cannot be used again.
            this.imgCD.visible = this.txtCD.visible = false;
            FilterUtils.gray(this.imgIcon, true);
        } else this.showCooldown(false);
    }
}
