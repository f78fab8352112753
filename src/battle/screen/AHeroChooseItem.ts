/*
 * Fills a list item from a hero's data and shows whether it is chosen. showHero sets the pictures
 * and texts, while the choice lives in the item's data, where isChoose reads and writes it.
 */
import { row } from "../../config/row";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { showHero } from "../../ui/faces";

/** A hero in a list from which the player chooses some. */
export abstract class AHeroChooseItem<T extends { isChoose: boolean }> extends AScrollItem<T> {
    /**
     * `declare` creates no field here, so nothing that a base constructor has assigned under these
     * names is reset to undefined.
     */
    declare readonly imgMain: Image;
    declare readonly imgBG: Image;
    declare readonly imgIcon: Image;
    declare readonly imgSkill: Image;
    declare readonly txtName: Label;
    declare readonly txtArmy: Label;
    declare readonly txtArmyNum: Label;
    declare readonly txtSkill: Label;
    declare readonly txtBR: Label;
    declare readonly imgChoose: Image;

    protected showHero(hero: HeroGameVO): void {
        const { roleInfo, heroInfo, skillVO, level, armyNum, br } = hero;
        // This is the imported function, not the method, so it does not call itself.
        showHero(this, hero, `Lv${level.v}${roleInfo.name}`);
        this.imgMain.source = roleInfo.iconMain;
        this.imgSkill.source = skillVO.baseInfo.icon;
        this.txtArmy.text = row("role", heroInfo.armyID).name;
        this.txtArmyNum.text = String(armyNum.v);
        this.txtSkill.text = skillVO.baseInfo.name;
        this.txtBR.text = String(br.v);
    }

    get isChoose(): boolean {
        return this._data.isChoose;
    }
    /**
     * Keeps data and tick together; writing to the data alone would leave imgChoose as it was.
     */
    set isChoose(on: boolean) {
        this._data.isChoose = on;
        this.imgChoose.visible = on;
    }
}
