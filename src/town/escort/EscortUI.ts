/*
 * Draws the board of escorts, with one item for each entry of the model's list and labels for the
 * runs and redraws that are left. The items are made once and tied to the list by index; refresh
 * gives them the current escorts and redraws the counters, while update only passes the call on to
 * the items. A tap goes out as a panel event with the item's escort, and the panel decides what
 * follows. Both counters are public because the panels test them before they act.
 */
import { CommonText } from "../../config/CommonText";
import { DefineData } from "../../config/DefineData";
import { Counter } from "../../config/ids/Counter";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { TextID } from "../../core/texts";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { tapOnce } from "../../engine/SecondTap";
import { MarkProxy } from "../../model/mark/MarkProxy";
import type { MarkVO } from "../../model/mark/MarkVO";
import { EscortProxy } from "../../model/town/EscortProxy";
import { EscortItem } from "./EscortItem";
import { EscortText } from "./EscortText";

/**
 * Distance between the left edges of neighbouring items: with the start at 26 they stand at 26,
 * 168, 310 and so on.
 */
const GAP = 142;

export class EscortUI extends LayoutEUI {
    declare readonly txtNeed: Label;
    declare readonly btnRefresh: Image;
    declare readonly txtNum0: Label;
    declare readonly txtNum1: Label;
    /** Runs started and boards paid for today. */
    readonly mark0 = MarkProxy.instance.row(Counter.ESCORTS);
    readonly mark1 = MarkProxy.instance.row(Counter.ESCORT_REFRESHES);
    private readonly items: EscortItem[];

    constructor() {
        super("ESCORT_UI");
        this.txtNeed.text = DefineData.ESCORT_REFRESH_NEED.v + Lang.load(CommonText.INGOTS);
        // The number of items is fixed here by the length of the list. An entry added later would
        // get no item, and refresh would pass undefined for one that had gone.
        this.items = EscortProxy.instance.list.map((_, i) => {
            const item = new EscortItem();
            item.position.set(26 + GAP * i, 30);
            // item.vo is read at the time of the tap, so the event carries the escort that the
            // latest refresh put there.
            item.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectItem", item.vo));
            return this.addChild(item);
        });
        this.initDisplayTouch([this.btnRefresh]);
        tapOnce(this.btnRefresh);
    }

    refresh(): void {
        this.items.forEach((item, i) => {
            item.initData(EscortProxy.instance.list[i]);
        });
        showLeft(this.txtNum0, EscortText.RUNS_LEFT, this.mark0);
        showLeft(this.txtNum1, CommonText.CHANGES_LEFT, this.mark1);
        // Shows that the redraws are used up; the message that refuses one comes from
        // handleRefresh in EscortPanel.
        FilterUtils.gray(this.btnRefresh, this.mark1.isFinish);
    }

    update(): void {
        for (const item of this.items) item.update();
    }
}

/**
 * The colour changes at zero: 1 left is still Ink.good, 0 left is Ink.accent.
 */
function showLeft(label: Label, text: TextID, { leftNum }: MarkVO): void {
    label.text = Lang.load(text, null, leftNum);
    label.textColor = leftNum > 0 ? Ink.good : Ink.accent;
}
