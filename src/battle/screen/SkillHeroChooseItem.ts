/*
 * Draws one hero in the list of the hero chooser: the face, the name and the health left.
 */
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { showHero } from "../../ui/faces";
import type { BaseRole } from "../role/BaseRole";
import type { BattleHeroVO } from "../vo/BattleHeroVO";

/** A hero on the field who can get an item. */
export class SkillHeroChooseItem extends AScrollItem<BaseRole | null> {
    declare readonly imgBG: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly imgHP: Image;
    declare readonly txtHP: Label;
    declare readonly txtName: Label;

    constructor() {
        super("SKILL_HERO_CHOOSE_ITEM");
    }

    protected override showData(hero: BaseRole | null): void {
        // An item without a hero keeps what it last drew.
        if (!hero) return;
        // The cast holds only for roles that are heroes; a soldier's values have no `heroVO`.
        const { heroVO, baseInfo, hpPer, curHP } = hero.vo as BattleHeroVO;
        showHero(this, { roleInfo: baseInfo, heroInfo: heroVO.heroInfo });
        this.imgHP.scale.x = hpPer;
        // Rounded up, so a hero with 0.4 health left reads 1 and not 0.
        this.txtHP.text = String(Math.ceil(curHP.v));
    }

    protected override overRemoveStage(): void {
        // Drops the reference, so the item does not keep a role of the battle alive.
        this._data = null;
    }
}
