/*
 * Draws one hero of a rival's team: a figure scaled to fit, the name in a colour from the shared
 * palette, the power and the stars. initData can be called again on the same item with another
 * hero, or with null, which hides the item and skips the rest.
 */
import { ConfigGame } from "../../config/ConfigGame";
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Label } from "../../engine/Label";
import { HeroSkinMC } from "../../home/hero/HeroSkinMC";
import type { RivalHeroData } from "../../model/duel/RivalHeroData";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { DuelText } from "./DuelText";

/** Largest size of the figure. */
const ROOM = { w: 100, h: 68 };

/** A hero of the rival. */
export class DuelEnterItem extends LayoutEUI {
    declare readonly txtName: Label;
    declare readonly txtBR: Label;
    declare readonly txtStar: Label;
    private readonly figure = new HeroSkinMC();

    constructor() {
        super("DUEL_ENTER_ITEM");
        this.figure.position.set(50, 110);
        this.addChildAt(this.figure, 1);
    }

    initData(hero: RivalHeroData | null): void {
        this.visible = !!hero;
        if (!hero) return;
        const { id, skinID, br, star } = hero;
        const skin = ConfigGame.instance.getInfo(skinID, "skin");
        if (skin) {
            this.figure.show(skin);
            // One factor serves both directions, so the shape is kept, and the 1 stops small
            // figures from being enlarged. A skin of 200 by 100 gets min(1, 0.5, 0.68) = 0.5.
            this.figure.scale.set(Math.min(1, ROOM.w / skin.width, ROOM.h / skin.height));
        }
        this.txtName.text = ConfigGame.instance.getRoleInfo(id)?.name ?? "";
        this.txtName.textColor = ConstData.COLOR[HeroProxy.instance.getInfo(id)?.colorIndex ?? 0];
        this.txtBR.text = Lang.load(DuelText.RIVAL_POWER, null, br);
        this.txtStar.text = String(star);
    }
}
