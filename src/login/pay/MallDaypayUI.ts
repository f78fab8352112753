/*
 * Shows the sum paid today above a scrolling list of gifts. The constructor only lays out the
 * empty list; text and entries come with refresh, which the panel calls on showing and after a
 * purchase or claim.
 */
import { Counter } from "../../config/ids/Counter";
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Label } from "../../engine/Label";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { MallDaypayProxy } from "../../model/pay/MallDaypayProxy";
import type { MallDaypayVO } from "../../model/pay/MallDaypayVO";
import { MallDaypayItem } from "./MallDaypayItem";
import { MallText } from "./MallText";

export class MallDaypayUI extends LayoutEUI {
    declare readonly txtTotal: Label;
    private readonly scroll = new ListScroller<MallDaypayVO>();

    constructor() {
        super("MALL_DAYPAY_UI");
        this.scroll.setPosition(135, 57, 540, 260);
        this.scroll.setRender(MallDaypayItem, { kind: "vertical", gap: 5 });
        this.addChild(this.scroll);
    }

    refresh(): void {
        // The total is read from the PAID counter again at each refresh, so it follows a new
        // payment.
        this.txtTotal.text = Lang.load(MallText.PAID_TODAY, null, MarkProxy.instance.getValue(Counter.PAID));
        this.scroll.dataList = MallDaypayProxy.instance.list;
    }
}
