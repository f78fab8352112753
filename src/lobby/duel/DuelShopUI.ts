/*
 * Shows the day's offers in a scrolling grid, with the draws left, the price of a new draw and the
 * coins owned. initilize loads the list and is used on opening and after a new draw. refresh
 * updates only what surrounds the list, which is enough after a purchase, since DuelShopPanel then
 * adjusts the list itself.
 */
import { CommonText } from "../../config/CommonText";
import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { tapOnce } from "../../engine/SecondTap";
import { DuelShopProxy } from "../../model/duel/DuelShopProxy";
import type { DuelShopVO } from "../../model/duel/DuelShopVO";
import { GoodProxy } from "../../model/good/GoodProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { DuelShopItem } from "./DuelShopItem";

export class DuelShopUI extends LayoutEUI {
    declare readonly btnRefresh: Button;
    declare readonly btnClose: Image;
    declare readonly groupNone: Box;
    declare readonly txtLeft: Label;
    declare readonly txtMoney: Label;
    declare readonly txtHonor: Label;
    readonly scroll = new ListScroller<DuelShopVO>();
    /**
     * The counter's row is fetched once and kept; refresh reads its current numbers each time.
     */
    private readonly redraws = MarkProxy.instance.row(Counter.DUEL_SHOP_REFRESHES);

    constructor() {
        super("DUEL_SHOP_UI");
        this.scroll.setPosition(125, 130, 710, 290);
        this.scroll.setRender(DuelShopItem, { kind: "tile", columns: 4, gap: 23, rowGap: 15 });
        this.addChild(this.scroll);
        this.initBtnTouch([this.btnRefresh]);
        tapOnce(this.btnRefresh);
        this.initDisplayTouch([this.btnClose]);
    }

    /** What is sold out leaves the list, and so the shop, for the day. */
    initilize(): void {
        this.scroll.dataList = DuelShopProxy.instance.list;
        // Starts the list afresh after its data has been exchanged.
        this.scroll.reset();
        this.refresh();
    }

    refresh(): void {
        const { leftNum, isFinish } = this.redraws;
        const price = DuelShopProxy.instance.redrawPrice;
        const owned = GoodProxy.instance.getNum(Good.INGOT);
        // The notice for an empty shop follows the proxy's list, so it can appear right after the
        // last offer is bought.
        this.groupNone.visible = !DuelShopProxy.instance.list.length;
        this.txtLeft.text = Lang.load(CommonText.CHANGES_LEFT, null, leftNum);
        this.txtLeft.textColor = isFinish ? Ink.accent : Ink.good;
        // Only the number of draws left disables the button. Too little money merely colours the
        // price.
        this.btnRefresh.enabled = !isFinish;
        this.txtMoney.text = `${price}/${owned}`;
        // A price of 50 with 30 owned reads "50/30" in the bad colour; with exactly 50 owned it
        // stays plain, as the sum is enough.
        this.txtMoney.textColor = price > owned ? Ink.bad : Ink.plain;
        this.txtHonor.text = String(GoodProxy.instance.getNum(Good.DUEL_COIN));
    }
}
