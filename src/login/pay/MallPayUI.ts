/*
 * Lists the top-ups sideways and tells how many doubled ones are left. Both are renewed by
 * refresh, which runs on showing and after a purchase.
 */
import { Counter } from "../../config/ids/Counter";
import { ProductKind } from "../../config/ids/Product";
import { Lang } from "../../config/Lang";
import type { IndentInforVO } from "../../config/pay/IndentInforVO";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Label } from "../../engine/Label";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { IndentProxy } from "../../model/pay/IndentProxy";
import { MallPayItem } from "./MallPayItem";
import { MallText } from "./MallText";

export class MallPayUI extends LayoutEUI {
    declare readonly txtTip: Label;
    private readonly scroll = new ListScroller<IndentInforVO>();

    constructor() {
        super("MALL_PAY_UI");
        this.scroll.setPosition(221, 5, 580, 304);
        this.scroll.setRender(MallPayItem, { kind: "horizontal", gap: 10 });
        this.scroll.scrollPolicyV = "off";
        this.addChild(this.scroll);
    }

    refresh(): void {
        const { isFinish, leftNum } = MarkProxy.instance.row(Counter.DOUBLED_TOP_UPS);
        // Only the open text takes leftNum; once the counter is finished a fixed text stands
        // instead.
        this.txtTip.text = isFinish ? Lang.load(MallText.DOUBLE_USED) : Lang.load(MallText.DOUBLE_OPEN, null, leftNum);
        // The list is passed again even though the products are the same, for each item works out
        // its doubled amount when it is drawn.
        this.scroll.showListDelay(IndentProxy.instance.getInfoList(ProductKind.TOP_UP));
    }
}
