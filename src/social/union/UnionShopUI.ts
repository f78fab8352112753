/*
 * Shows the guild shop's offers as tiles, with the amount of Good.UNION_PAY the player holds.
 * initilize loads the list and returns the scroller to its start; refresh just redraws.
 */
import { Good } from "../../config/ids/Good";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { GoodProxy } from "../../model/good/GoodProxy";
import { UnionShopProxy } from "../../model/union/UnionShopProxy";
import type { UnionShopVO } from "../../model/union/UnionShopVO";
import { UnionShopItem } from "./UnionShopItem";

export class UnionShopUI extends LayoutEUI {
    declare readonly txtNum: Label;
    declare readonly btnClose: Image;
    private readonly scroll = new ListScroller<UnionShopVO>();

    constructor() {
        super("UNION_SHOP_UI");
        this.scroll.setPosition(125, 130, 710, 290);
        // Four columns have three gaps of 23 between them, 69 in all, which leaves 641 of the 710
        // width, about 160 for a tile.
        this.scroll.setRender(UnionShopItem, { kind: "tile", columns: 4, gap: 23, rowGap: 15 });
        this.addChild(this.scroll);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        this.scroll.dataList = UnionShopProxy.instance.list;
        this.scroll.reset();
        this.refresh();
    }

    /**
     * Leaves out the reset, so it suits the moment after a purchase.
     */
    refresh(): void {
        this.scroll.refresh();
        this.txtNum.text = String(GoodProxy.instance.getNum(Good.UNION_PAY));
    }
}
