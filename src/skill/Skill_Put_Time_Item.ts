/*
 * Refreshes a skill button on each update: the colour of the mana label, the grey icon, and the
 * cover and seconds of the cooldown. It compares with the state of the previous update to notice
 * changes. A skill must be set by initSkill before the first update.
 */
import { ConstRole } from "../battle/ConstRole";
import { ManaManager } from "../battle/manager/ManaManager";
import { FilterUtils } from "../core/utils/FilterUtils";
import type { Digits } from "../engine/Digits";
import { Ease } from "../engine/Ease";
import type { Image } from "../engine/Image";
import { Ink } from "../engine/inks";
import type { Label } from "../engine/Label";
import { Tween } from "../engine/Tween";
import { SkillPutItem } from "./SkillPutItem";

/** A skill button that shows mana cost and cooldown. */
export abstract class Skill_Put_Time_Item extends SkillPutItem {
    declare readonly imgIcon: Image;
    /** Only where a skill costs something. */
    declare readonly txtMana?: Label;
    declare readonly imgCD: Image;
    declare readonly txtCD: Digits;
    private lack = false;

    protected override overUpdate(): void {
        const lack = ManaManager.instance.isLack(ConstRole.CAMP_FRIEND, this._skill!.baseInfo.mana);
        // The colour is set only when lack changes; as it starts as false, the label keeps its
        // initial colour until mana first runs short.
        if (lack !== this.lack && this.txtMana) this.txtMana.textColor = lack ? Ink.bad : Ink.blue;
        this.lack = lack;
        this.showCooldown(lack);
    }

    /** `lack`: the icon stays grey after the cooldown, as mana is short. */
    protected showCooldown(lack: boolean): void {
        const { isCooldown, coolPer, cdTimer } = this._skill!;
        // Has to precede the next assignment: imgCD.visible still holds the previous state, which
        // reveals that the cooldown has just ended.
        if (this.imgCD.visible && !isCooldown) this.showReady();
        this.imgCD.visible = this.txtCD.visible = isCooldown;
        FilterUtils.gray(this.imgIcon, isCooldown || lack);
        if (!isCooldown) return;
        this.imgCD.scale.y = 1 - coolPer;
        // Rounded up, so 2.1 seconds left shows 3, and 0 does not appear while time remains.
        this.txtCD.text = String(Math.ceil(cdTimer.leftTime));
    }

    private showReady(): void {
        Tween.get(this.imgIcon).to({ scale: 1.2 }, 100, Ease.quadOut).to({ scale: 1 }, 200);
    }
}
