/*
 * Fills the icon, level and coloured name of a cell from a hero's data. The cell can be of any
 * class, since `HeroParts` asks only for the three parts.
 */
import { ConstData } from "../../core/ConstData";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";

interface HeroParts {
    imgIcon: Image;
    txtLevel: Label;
    txtName: Label;
}

/** Face, level and name of a hero in a cell. */
export function showHero(cell: HeroParts, { roleInfo, heroInfo, level }: HeroGameVO): void {
    cell.imgIcon.source = roleInfo.icon;
    cell.txtLevel.text = `Lv${level.v}`;
    cell.txtName.text = roleInfo.name;
    cell.txtName.textColor = ConstData.COLOR[heroInfo.colorIndex];
}
