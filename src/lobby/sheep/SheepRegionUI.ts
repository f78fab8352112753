/*
 * Arranges all configured regions in a grid and keeps track of the one chosen. Every change passes
 * through choose(), which keeps mark, stored item and button in agreement.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { RegionInforVO } from "../../config/campaign/RegionInforVO";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import { SheepRegionItem } from "./SheepRegionItem";

const COLUMNS = 5;
const PLACE = { x: 244, y: 122, stepX: 95, stepY: 38 };

export class SheepRegionUI extends LayoutEUI {
    declare readonly btnOK: Button;
    private chosen: SheepRegionItem | null = null;

    constructor() {
        super("SHEEP_REGION_UI");
        for (const [i, row] of ConfigGame.instance.dict.region.entries()) {
            const item = new SheepRegionItem(row);
            // Fills row by row: item 7 falls in column 2 of row 1 and so stands at x 434, y 160.
            item.position.set(PLACE.x + PLACE.stepX * (i % COLUMNS), PLACE.y + PLACE.stepY * Math.floor(i / COLUMNS));
            item.on("pointertap", () => this.choose(item));
            this.addChild(item);
        }
        this.initBtnTouch([this.btnOK]);
    }

    initilize(): void {
        this.choose(null);
    }

    private choose(item: SheepRegionItem | null): void {
        // The old mark is cleared before the new one is set, so tapping the chosen item again
        // leaves it marked.
        if (this.chosen) this.chosen.isChoose = false;
        this.chosen = item;
        if (item) item.isChoose = true;
        // Confirming is possible only while something is chosen; initilize() therefore starts with
        // the button disabled.
        this.btnOK.enabled = item !== null;
    }

    get region(): RegionInforVO | null {
        return this.chosen?.region ?? null;
    }
}
