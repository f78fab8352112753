/*
 * Lists the newcomer packs under the time that is left for them. initilize prepares a fresh
 * showing with both the time and the list, while refresh merely redraws the rows that are there.
 */
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { IndentVO } from "../../model/good/IndentVO";
import { IndentProxy } from "../../model/pay/IndentProxy";
import { ActivityText } from "./ActivityText";
import { PayFreshItem } from "./PayFreshItem";

/** The packs and how long they are on offer. */
export class PayFreshUI extends LayoutEUI {
    declare readonly txtTime: Label;
    declare readonly btnClose: Image;
    private readonly scroll = new ListScroller<IndentVO>();

    constructor() {
        super("PAY_FRESH_UI");
        this.scroll.setPosition(182, 138, 596, 330);
        this.scroll.setRender(PayFreshItem, { kind: "vertical", gap: 6 });
        this.addChild(this.scroll);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        const { list, leftTime } = IndentProxy.instance.fresh;
        // Written once for each showing; unlike the text on the button in the activity column, it
        // does not count down while the window is open.
        this.txtTime.text = Lang.load(ActivityText.FRESH_LEFT, null, TxtUtils.convertTimeOne(leftTime));
        // The scroller is reset before it receives its entries, so a new showing does not take
        // over the state of the last one.
        this.scroll.reset();
        this.scroll.dataList = list;
    }

    refresh(): void {
        this.scroll.refresh();
    }
}
