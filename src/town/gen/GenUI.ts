/*
 * Draws up to three errands, the countdown to new ones and the button for free help. The items are
 * made once and filled by index from the model's current list. Errands, countdown and button are
 * redrawn by separate methods, so that the panel can renew the countdown often without touching
 * the rest. Which errands are unfinished is worked out from the items, and both the random choice
 * and the test for a finished board rest on it.
 */
import { Countdown } from "../../config/ids/Countdown";
import { Counter } from "../../config/ids/Counter";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { GenProxy } from "../../model/town/GenProxy";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { HelpTip } from "../../ui/tips/HelpTip";
import { GenItem } from "./GenItem";
import { GenText } from "./GenText";

/**
 * An entry of the model's list beyond the third would not be shown.
 */
const PLACES = 3;

/** The board with its errands, and the free help of the day. */
export class GenUI extends LayoutEUI {
    declare readonly btnHelp: Image;
    declare readonly btnCollect: Button;
    declare readonly txtTime: Label;
    declare readonly group: Box;
    private readonly items: GenItem[];

    constructor() {
        super("GEN_UI");
        HelpTip.create(this.btnHelp, Lang.load(GenText.HELP));
        this.items = ArrayUtils.createNumArr(PLACES).map(index => {
            const item = new GenItem(index);
            // Sends the item and not its errand, so that the panels can redraw this very item
            // after they have helped.
            item.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectItem", item));
            return this.group.addChild(item);
        });
        this.initBtnTouch([this.btnCollect]);
    }

    initilize(): void {
        this.refreshItem();
        this.refreshBtn();
        this.refreshTime();
    }

    refreshItem(): void {
        const { curList } = GenProxy.instance;
        this.items.forEach((item, i) => {
            // With only two errands in the list the third item gets null and hides itself.
            item.initData(curList[i] ?? null);
        });
    }

    refreshTime(): void {
        this.txtTime.text = Lang.load(
            GenText.NEW_ERRANDS_IN,
            null,
            TxtUtils.convertTimeDHMS(TimeProxy.instance.row(Countdown.ERRANDS).leftTime),
        );
    }

    refreshBtn(): void {
        // The same counter stops GenPanel.collect, so the button and the action agree.
        const isOver = MarkProxy.instance.isFinish(Counter.ERRAND_RUNS);
        this.btnCollect.text = Lang.load(isOver ? GenText.RUN_TOMORROW : GenText.RUN);
        this.btnCollect.enabled = !isOver;
    }

    /**
     * Call it only when isAllFinish is false; otherwise there is nothing to choose from.
     */
    randomItem(): GenItem {
        return ArrayUtils.randomOne(this.unfinished);
    }

    get isAllFinish(): boolean {
        return !this.unfinished.length;
    }

    /**
     * Worked out from the current errands at each call. Items without an errand are left out, so
     * an item from randomItem has its vo set.
     */
    private get unfinished(): GenItem[] {
        return this.items.filter(({ vo }) => vo && !vo.curComplete);
    }
}
