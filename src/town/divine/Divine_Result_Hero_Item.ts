/*
 * Fills a lot with a drawn hero: the portrait through the shared showHero, the stars and token
 * mark by itself. A shine turns behind it for as long as the lot exists.
 */
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { Tween } from "../../engine/Tween";
import type { Divine_Reward_Hero_VO } from "../../model/town/Divine_Reward_Hero_VO";
import { showHero } from "../../ui/faces";
import { DivineResultItem } from "./DivineResultItem";

export class Divine_Result_Hero_Item extends DivineResultItem<Divine_Reward_Hero_VO> {
    declare readonly imgShine: Image;
    declare readonly imgBG: Image;
    declare readonly txtStar: Label;
    declare readonly txtToken: Label;

    constructor() {
        super("DIVINE_RESULT_ITEM1");
        Tween.get(this.imgShine, { loop: true }).to({ angle: 360 }, 10_000);
    }

    override initData(result: Divine_Reward_Hero_VO): void {
        super.initData(result);
        const { star, token, lucky } = result;
        showHero(this, result);
        this.txtStar.text = String(star);
        // Marks a hero the player already had, who brings tokens instead of joining.
        this.txtToken.visible = token;
        if (lucky) this.showLucky();
    }

    override destroy(): void {
        // The shine's tween loops without end, so it has to be removed before its target is
        // destroyed.
        Tween.removeTweens(this.imgShine);
        super.destroy();
    }
}
