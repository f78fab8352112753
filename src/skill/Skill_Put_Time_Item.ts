import { ConstRole } from "../battle/ConstRole";
import { ManaManager } from "../battle/manager/ManaManager";
import { FilterUtils } from "../core/utils/FilterUtils";
import type { Image } from "../engine/Image";
import type { Label } from "../engine/Label";
import { SkillPutItem } from "./SkillPutItem";

/** A skill button that shows what the skill costs and how long it still rests. */
export abstract class Skill_Put_Time_Item extends SkillPutItem {
    declare readonly imgIcon: Image;
    declare readonly txtMana: Label;
    declare readonly imgCD: Image;
    declare readonly txtCD: Label;

    protected override overUpdate(): void {
        const lack = ManaManager.instance.isLack(ConstRole.CAMP_FRIEND, this._skill!.baseInfo.mana);
        this.txtMana.textColor = lack ? 0xff0000 : 0x00ffff;
        this.showCooldown(lack);
    }

    /** `lack`: the icon stays grey when the skill has rested. */
    protected showCooldown(lack: boolean): void {
        const { isCooldown, coolPer, cdTimer } = this._skill!;
        this.imgCD.visible = this.txtCD.visible = isCooldown;
        FilterUtils.gray(this.imgIcon, isCooldown || lack);
        if (!isCooldown) return;
        this.imgCD.scale.y = 1 - coolPer;
        this.txtCD.text = String(Math.ceil(cdTimer.leftTime));
    }
}
