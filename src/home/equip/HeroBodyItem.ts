/*
 * Draws one slot of a hero as a tile: the worn piece, the forge level, the gems and a dot when the
 * bag holds something better. initData binds a slot and refresh redraws the tile from it, so the
 * same tile serves another hero or a changed slot. refresh settles each part for a worn piece as
 * well as for none, so that nothing of the previous state stays visible.
 */
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import { EquipProxy } from "../../model/equip/EquipProxy";
import type { BodyGemVO } from "../../model/hero/BodyGemVO";
import type { HeroBodyVO } from "../../model/hero/HeroBodyVO";
import { HeroProxy } from "../../model/hero/HeroProxy";

/**
 * Horizontal distance from one gem to the next, before the scale that HeroBodyUI gives the tile.
 */
const GEM_GAP = 13;

/** An equipment slot of a hero: the worn piece, how far the slot is forged, and its gems. */
export class HeroBodyItem extends LayoutEUI {
    declare readonly txtBody: Label;
    declare readonly txtForge: Label;
    declare readonly imgBG: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly imgDot: Image;
    declare readonly groupGem: Box;
    declare readonly imgGemBG0: Image;
    declare readonly imgGemBG1: Image;
    declare readonly imgGemBG2: Image;
    declare readonly imgGemBG3: Image;
    declare readonly imgGemBG4: Image;
    declare readonly imgGem0: Image;
    declare readonly imgGem1: Image;
    declare readonly imgGem2: Image;
    declare readonly imgGem3: Image;
    declare readonly imgGem4: Image;
    data!: HeroBodyVO;

    constructor() {
        super("HERO_BODY_ITEM");
        setTouch(this, "self");
    }

    initData(slot: HeroBodyVO): void {
        this.data = slot;
        this.refresh();
    }

    refresh(): void {
        const { data: slot } = this;
        const { equip, forge } = slot;
        this.txtBody.visible = !equip;
        // An id without a name gives an empty text.
        this.txtBody.text = Lang.BODY_NAME[slot.baseInfo.id] ?? "";
        this.imgIcon.visible = !!equip;
        if (equip) this.imgIcon.source = equip.equipInfo.icon;
        this.imgKuang.source = equip?.iconKuang ?? "GOOD_COLOR_KUANG0_png";
        this.imgBG.source = slot.iconBG;
        this.txtForge.visible = forge.v > 0;
        this.txtForge.text = `+${forge.v}`;
        // Sockets without a gem are dropped first, so the gems close up: with only the first and
        // fourth socket filled, they take the first two places.
        this.showGems(slot.gemArr.filter(gem => gem.hasGem));
        // HeroBodyUI reads this visibility to decide on its own dot.
        this.imgDot.visible = HeroProxy.instance.hasBetterEquip(slot, EquipProxy.instance.list);
    }

    private showGems(gems: readonly BodyGemVO[]): void {
        const grounds = [this.imgGemBG0, this.imgGemBG1, this.imgGemBG2, this.imgGemBG3, this.imgGemBG4];
        const icons = [this.imgGem0, this.imgGem1, this.imgGem2, this.imgGem3, this.imgGem4];
        this.groupGem.visible = gems.length > 0;
        // Goes over the five places rather than the gems, so those past the last gem get hidden:
        // with two gems, i = 2 to 4 find none.
        icons.forEach((icon, i) => {
            const gem = gems[i]?.baseInfo ?? null;
            icon.visible = grounds[i].visible = !!gem;
            grounds[i].x = gem ? GEM_GAP * i : 0;
            // The icon sits 1 to the right of its background: for the third gem, i = 2, they stand
            // at 27 and 26.
            icon.x = gem ? GEM_GAP * i + 1 : 0;
            if (gem) icon.source = gem.icon;
        });
    }
}
