import type { GoodInforVO } from "../config/goods/GoodInforVO";
import type { HeroInforVO } from "../config/hero/HeroInforVO";
import type { RoleInforVO } from "../config/hero/RoleInforVO";
import { ConstData } from "../core/ConstData";
import type { Image } from "../engine/Image";
import type { Label } from "../engine/Label";

interface Face {
    readonly imgIcon: Image;
    readonly txtName: Label;
    /** The frame. */
    readonly imgKuang?: Image;
}

/** A good in the frame of its quality, with its name in that colour. */
export function showGood({ imgIcon, txtName, imgKuang }: Face, { icon, iconKuang, name, quality }: GoodInforVO): void {
    if (imgKuang) imgKuang.source = iconKuang;
    imgIcon.source = icon;
    txtName.text = name;
    txtName.textColor = ConstData.COLOR[quality];
}

/** A hero on the ground and in the frame of his rarity, with his name in that colour. */
export function showHero(
    { imgIcon, txtName, imgKuang, imgBG }: Face & { readonly imgBG: Image },
    { roleInfo, heroInfo }: { readonly roleInfo: RoleInforVO; readonly heroInfo: HeroInforVO },
    name = roleInfo.name,
): void {
    imgBG.source = heroInfo.iconBG;
    if (imgKuang) imgKuang.source = heroInfo.iconKuang;
    imgIcon.source = roleInfo.icon;
    txtName.text = name;
    txtName.textColor = ConstData.COLOR[heroInfo.colorIndex];
}

/** A place that waits for a hero. */
export function showFree({ imgBG, imgKuang }: { readonly imgBG: Image; readonly imgKuang: Image }, colour = 0): void {
    imgBG.source = "DEPOT_ITEM_BG_png";
    imgKuang.source = `GOOD_COLOR_KUANG${colour}_png`;
}
