/*
 * Shows the day's tasks in a scrolling list, with the total of points and the chests beside it.
 * The chests are built once in the constructor, while initilize() fills the list on each call and
 * ends in refresh(), which redraws tasks, total and chests from the current state.
 */
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Label } from "../../engine/Label";
import { DailyBoxProxy } from "../../model/task/DailyBoxProxy";
import { DailyProxy } from "../../model/task/DailyProxy";
import type { DailyVO } from "../../model/task/DailyVO";
import { HomeText } from "../HomeText";
import { DailyBoxItem } from "./DailyBoxItem";
import { DailyItem } from "./DailyItem";

/** The day's tasks, and the chests that their points open. */
export class DailyUI extends LayoutEUI {
    declare readonly txtTotal: Label;
    private readonly scroll = new ListScroller<DailyVO>();
    private readonly boxes: DailyBoxItem[];

    constructor() {
        super("DAILY_UI");
        this.scroll.setPosition(8, 12, 500, 430);
        this.scroll.setRender(DailyItem, { kind: "vertical", gap: 8 });
        this.addChild(this.scroll);
        // At most four chests are shown, even if the proxy's list is longer.
        this.boxes = DailyBoxProxy.instance.list.slice(0, 4).map((box, i) => {
            const item = new DailyBoxItem(box, i);
            // One column, 87 apart: the chests stand at 75, 162, 249 and 336.
            item.position.set(540, 75 + 87 * i);
            return this.addChild(item);
        });
    }

    initilize(): void {
        this.scroll.reset();
        this.scroll.dataList = DailyProxy.instance.list;
        this.refresh();
    }

    refresh(): void {
        this.scroll.refresh();
        this.txtTotal.text = Lang.load(HomeText.SCORE_TODAY, null, DailyProxy.instance.total);
        for (const box of this.boxes) box.refresh();
    }
}
