/*
 * Builds the cells for the exchange and one item for each practice place, and reports taps on them
 * to the panel with the item as data. It decides nothing itself: PracticePanel fills the cells and
 * calls resetSwap, refreshExp or setSwapEnabled to bring the view up to date. The places are read
 * from PracticeProxy by index.
 */
import { DefineData } from "../../config/DefineData";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { tapOnce } from "../../engine/SecondTap";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { PracticeProxy } from "../../model/town/PracticeProxy";
import { NeedGroup } from "../../ui/items/NeedGroup";
import { HelpTip } from "../../ui/tips/HelpTip";
import { PracticeExpItem } from "./PracticeExpItem";
import { PracticeSwapItem } from "./PracticeSwapItem";
import { PracticeText } from "./PracticeText";

/** Places for practice, the level of the ground, and the exchange of levels. */
export class PracticeUI extends LayoutEUI {
    declare readonly btnHelp: Image;
    declare readonly btnSwap: Button;
    declare readonly btnLevel: Button;
    declare readonly txtTitle: Label;
    declare readonly txtMoney: Label;
    declare readonly groupMoney: Box;
    declare readonly groupNeed: Box;
    readonly swapArr: PracticeSwapItem[];
    readonly expArr: PracticeExpItem[];
    private readonly needs: NeedGroup;

    constructor() {
        super("PRACTICE_UI");
        HelpTip.create(this.btnHelp, Lang.load(PracticeText.HELP));
        this.needs = new NeedGroup(3, 0, 0, 66, 0.75, false, this.groupNeed);
        this.needs.hide = true;
        // The two cells stand side by side, at x 28 and 166.
        this.swapArr = [0, 1].map(i => this.addItem(new PracticeSwapItem(), "selectSwap", 28 + 138 * i, 96));
        // Three places to a row: index 4 is in column 1 of row 1, at x 486 and y 238. The items
        // are made once, so the number of places is fixed when the view is built.
        this.expArr = PracticeProxy.instance.list.map((_, i) =>
            this.addItem(new PracticeExpItem(), "selectExp", 288 + 198 * (i % 3), 94 + 144 * Math.floor(i / 3)),
        );
        this.initBtnTouch([this.btnSwap, this.btnLevel]);
        tapOnce(this.btnLevel);
    }

    /**
     * Places an item and makes its tap a panel event under the given name, with the item itself as
     * data.
     */
    private addItem<T extends LayoutEUI>(item: T, event: string, x: number, y: number): T {
        item.position.set(x, y);
        item.on("pointertap", () => EventManager.dispatchPanelEvent(this, event, item));
        return this.addChild(item);
    }

    /**
     * Empties both cells and, with them, hides the price and disables the button.
     */
    resetSwap(): void {
        for (const cell of this.swapArr) cell.initData(null);
        this.setSwapEnabled(false);
    }

    refreshExp(): void {
        const { level, isMaxLevel, list } = PracticeProxy.instance;
        this.expArr.forEach((item, i) => {
            // Items and places are paired by index, so the list must keep its order and length.
            item.initData(list[i]);
        });
        this.txtTitle.text = Lang.load(PracticeText.LEVEL, null, level);
        this.btnLevel.visible = !isMaxLevel;
        // Level 1 reads entry 0. At the highest level an empty list is shown, so no entry is
        // looked up.
        this.needs.show(isMaxLevel ? [] : DefineData.PRACTICE_LEVEL_NEED[level - 1]);
    }

    setSwapEnabled(on: boolean): void {
        // Button and price change together, so a price is never shown for an incomplete pair.
        this.btnSwap.enabled = this.groupMoney.visible = on;
    }

    /**
     * The hero of the first filled cell, or null when both are empty. While one cell is being
     * filled, this is the hero in the other.
     */
    get exist_swap_vo(): HeroGameVO | null {
        return this.swapArr.find(({ vo }) => vo)?.vo ?? null;
    }

    get is_swap_full(): boolean {
        return this.swapArr.every(({ vo }) => vo);
    }
}
