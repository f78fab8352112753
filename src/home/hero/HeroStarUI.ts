/*
 * Compares what a hero has at his current star with what the next star gives, and shows the price
 * of that step. `initilize` must run first, because it stores the hero that `refresh` and `growth`
 * read; later `refresh` alone is enough after his stars have changed. At the top star the price
 * gives way to `groupMax`.
 */
import { DefineData } from "../../config/DefineData";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { NeedGroup } from "../../ui/items/NeedGroup";
import { HeroText } from "./HeroText";
import { showHeroName } from "./showHeroName";

/** What a hero has at his stars, and what one more would give. */
export class HeroStarUI extends LayoutEUI {
    declare readonly btnClose: Image;
    declare readonly btnOK: Button;
    declare readonly group: Box;
    declare readonly groupMax: Box;
    declare readonly txtTitle: Label;
    declare readonly txtOld: Label;
    declare readonly txtNew: Label;
    declare readonly txtStar: Label;
    private vo!: HeroGameVO;
    private readonly need: NeedGroup;

    constructor() {
        super("HERO_STAR_UI");
        this.need = new NeedGroup(5, 0, 0, 100, 1, false, this.group);
        this.initDisplayTouch([this.btnClose]);
        this.initBtnTouch([this.btnOK]);
    }

    initilize(hero: HeroGameVO): void {
        this.vo = hero;
        showHeroName(this.txtTitle, hero);
        this.refresh();
    }

    refresh(): void {
        const { star, heroInfo } = this.vo;
        const isMax = star.v >= heroInfo.maxStar;
        this.txtStar.text = Lang.load(HeroText.STARS, null, star.v, heroInfo.maxStar);
        this.txtOld.text = this.growth(star.v);
        // Short-circuits at the top star, so the per-star tables are not read at `maxStar + 1`.
        this.txtNew.text = isMax ? "---" : this.growth(star.v + 1);
        this.group.visible = !isMax;
        this.groupMax.visible = isMax;
        // Indexed by the star he has now: going from 2 to 3 stars costs `starNeeds[2]`.
        if (!isMax) this.need.show(heroInfo.starNeeds[star.v]);
    }

    private growth(star: number): string {
        const { powArr, agiArr, witArr } = this.vo.heroInfo;
        // The position in this array is also the index into `Lang.ATT_NAME`, so the three must
        // keep their order.
        const mains = [powArr, agiArr, witArr].map((values, id) => `${Lang.ATT_NAME[id]}：${values[star].v}`);
        return [...mains, Lang.load(HeroText.LEVEL_LIMIT) + DefineData.HERO_MAX_LEVEL[star].v].join("\n");
    }
}
