/*
 * Lays out the wanted board and feeds its scrolling list. The constructor sets what stays the
 * same, such as the price; after that, initilize hands the list a new set of tasks and refresh
 * redraws the set it has.
 */
import { CommonText } from "../../config/CommonText";
import { DefineData } from "../../config/DefineData";
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { WantedProxy } from "../../model/town/WantedProxy";
import type { WantedVO } from "../../model/town/WantedVO";
import { HelpTip } from "../../ui/tips/HelpTip";
import { WantedItem } from "./WantedItem";
import { WantedText } from "./WantedText";

/** The tasks below each other, and the price of new ones. */
export class WantedUI extends LayoutEUI {
    declare readonly btnHelp: Image;
    declare readonly txtNeed: Label;
    declare readonly btnClose: Image;
    declare readonly btnRefresh: Button;
    private readonly scroll = new ListScroller<WantedVO>();

    constructor() {
        super("WANTED_UI");
        HelpTip.create(this.btnHelp, Lang.load(WantedText.HELP));
        this.txtNeed.text = DefineData.WANTED_REFRESH_COST.v + Lang.load(CommonText.INGOTS);
        this.scroll.setPosition(78, 108, 810, 350);
        this.scroll.setRender(WantedItem, { kind: "vertical", gap: 10 });
        this.addChild(this.scroll);
        this.initDisplayTouch([this.btnClose, this.btnRefresh]);
    }

    initilize(): void {
        this.scroll.reset();
        // The spread makes a new array, so a later change to the proxy's list reaches the rows
        // through another call of this method.
        this.scroll.dataList = [...WantedProxy.instance.list];
    }

    /**
     * The copied array holds the same WantedVO objects as the proxy, so a task changed in place
     * needs no new list.
     */
    refresh(): void {
        this.scroll.refresh();
    }
}
