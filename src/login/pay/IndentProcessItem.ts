/*
 * Draws one pending order with its number, product and time. The send button is registered for
 * touch, and IndentProcessPanel confirms the order that comes with the event.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Button } from "../../engine/Button";
import type { Label } from "../../engine/Label";
import { IndentProxy } from "../../model/pay/IndentProxy";
import type { PendingOrder } from "../../net/api/goods";

export class IndentProcessItem extends AScrollItem<PendingOrder> {
    declare readonly txtID: Label;
    declare readonly txtName: Label;
    declare readonly txtTime: Label;
    declare readonly btnSend: Button;

    constructor() {
        super("INDENT_PROCESS_ITEM");
        this.initBtnTouch([this.btnSend]);
    }

    protected override showData({ order_id, shopid, create_time }: PendingOrder): void {
        const product = IndentProxy.instance.getInfo(shopid);
        this.txtID.text = order_id;
        // The product may not be found for the shopid; the name then stays empty, while number and
        // time still show.
        this.txtName.text = product ? `${product.name}\n${Lang.load(CommonText.YUAN)}${product.price}` : "";
        this.txtTime.text = create_time;
    }
}
