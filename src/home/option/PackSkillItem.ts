/*
 * Shows one chosen talent with its icon and level, or hides both when initData gets null.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import type { TalentVO } from "../../model/lord/TalentVO";

/** A place for a talent that the lord uses in battle. */
export class PackSkillItem extends LayoutEUI {
    declare readonly imgIcon: Image;
    declare readonly txtLevel: Label;
    data: TalentVO | null = null;

    constructor() {
        super("PACK_SKILL_ITEM");
        setTouch(this, "self");
    }

    initData(talent: TalentVO | null): void {
        // Stored before the early return, so a place that was emptied no longer holds its former
        // talent and a tap on it removes nothing.
        this.data = talent;
        this.imgIcon.visible = this.txtLevel.visible = !!talent;
        if (!talent) return;
        this.imgIcon.source = talent.icon;
        this.txtLevel.text = `Lv${talent.level.v}`;
    }
}
