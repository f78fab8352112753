/*
 * Ties one button to one hero: it shows his name, health and skill, and its base class handles the
 * skill's release and cooldown. Assigning data moves the button to a hero and subscribes to his
 * events. Health changes redraw the bar, and death turns the button into a grey one with a fixed
 * text. destroy() lets go of the hero again.
 */
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Digits } from "../../engine/Digits";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { Skill_Put_Time_Item } from "../../skill/Skill_Put_Time_Item";
import { BattleText } from "../BattleText";
import type { BaseRole } from "../role/BaseRole";
import { RoleEvent } from "../role/RoleEvent";
import type { BattleHeroVO } from "../vo/BattleHeroVO";

/** Below this share of his health a hero is in danger. */
const DANGER = 0.3;

/** Releases a hero's skill and shows how he is. */
export class BattleHeroItem extends Skill_Put_Time_Item {
    declare readonly group: Box;
    declare readonly txtName: Label;
    declare readonly txtMana: Label;
    declare readonly txtHP: Digits;
    declare readonly imgHP: Image;
    private owner: BaseRole | null = null;

    constructor() {
        super("BATTLE_HERO_ITEM");
    }

    get data(): BaseRole | null {
        return this.owner;
    }
    set data(hero: BaseRole) {
        // Drops the former hero's listeners first; his later health changes would otherwise redraw
        // this button with the new hero's values, and his death would disable it.
        this.leaveOwner();
        this.owner = hero;
        const { heroVO } = hero.vo as BattleHeroVO;
        const { heroInfo, roleInfo } = heroVO;
        // Relies on the hero owning the skill named in his hero data; without it the lines below
        // fail.
        const skill = hero.skill.getByID(heroInfo.skillID)!;
        this.initSkill(skill);
        this.imgDrag.visible = skill.baseInfo.release > 0;
        this.group.visible = true;
        this.txtName.text = roleInfo.name;
        this.txtName.textColor = ConstData.COLOR[heroInfo.colorIndex];
        this.imgIcon.source = skill.baseInfo.icon;
        this.txtMana.text = String(skill.baseInfo.mana);
        hero.on(RoleEvent.UPDATE_HP, this.updateHP, this);
        hero.on(RoleEvent.DEAD, this.onDead, this);
        // Health and cooldown are drawn right away, without waiting for the first event or update.
        this.updateHP();
        this.overUpdate();
    }

    protected override overUpdate(): void {
        // Once the hero is dead, the cooldown display must stay off, because it shares txtCD with
        // the text that onDead() writes.
        if (!this.owner!.isDead) super.overUpdate();
    }

    updateHP(): void {
        const { curHP, hpPer } = this.owner!.vo;
        // Rounded up, so a hero with 0.4 health left reads 1 and not 0.
        this.txtHP.text = String(Math.ceil(curHP.v));
        this.imgHP.scale.x = hpPer;
        // The limit itself is not danger: a share of 0.3 is still green, 0.29 is red.
        this.imgHP.source = hpPer < DANGER ? "BATTLE_BAR_RED_png" : "BATTLE_BAR_GREEN_png";
    }

    onDead(): void {
        this.stopTouch();
        FilterUtils.gray(this.imgIcon, true);
        this.imgCD.visible = false;
        this.txtCD.visible = true;
        this.txtCD.text = Lang.load(BattleText.BEATEN);
        this.txtName.textColor = Ink.quiet;
    }

    private leaveOwner(): void {
        this.owner?.off(RoleEvent.UPDATE_HP, this.updateHP, this);
        this.owner?.off(RoleEvent.DEAD, this.onDead, this);
        // Cleared last, since both calls above need it; with no hero they do nothing.
        this.owner = null;
    }

    override destroy(): void {
        super.destroy();
        this.leaveOwner();
    }
}
