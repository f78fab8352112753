/*
 * Holds one hero for the exchange, or none. initData fills or empties the cell and switches
 * between hero and plus sign; refresh redraws the same hero after a change of level.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { showHero } from "../../ui/faces";

/** One of the two who change levels. */
export class PracticeSwapItem extends LayoutEUI {
    declare readonly group: Box;
    declare readonly imgBG: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly imgAdd: Image;
    declare readonly txtName: Label;
    declare readonly txtLevel: Label;
    /**
     * Null means an empty cell; PracticePanel and PracticeUI read this to see what is chosen.
     */
    vo: HeroGameVO | null = null;

    constructor() {
        super("PRACTICE_SWAP_ITEM");
        setTouch(this, "self");
    }

    initData(hero: HeroGameVO | null): void {
        this.vo = hero;
        this.setGroupVisible(!!hero);
        this.refresh();
    }

    refresh(): void {
        // An empty cell keeps its last texts.
        if (!this.vo) return;
        showHero(this, this.vo);
        this.txtLevel.text = `Lv${this.vo.level.v}`;
    }

    setGroupVisible(on: boolean): void {
        // The group and the sign for adding are never visible together.
        this.group.visible = on;
        this.imgAdd.visible = !on;
    }
}
