/*
 * Shows the fund's price or, once it is bought, a tip in its place, above a sideways list of
 * steps. The price is written once on building; refresh reads ownership and the steps anew.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import type { IndentInforVO } from "../../config/pay/IndentInforVO";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import { MallGrowProxy } from "../../model/pay/MallGrowProxy";
import type { MallGrowVO } from "../../model/pay/MallGrowVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { MallGrowItem } from "./MallGrowItem";

export class MallGrowUI extends LayoutEUI {
    declare readonly btnBuy: Button;
    declare readonly groupTip: Box;
    private readonly scroll = new ListScroller<MallGrowVO>();

    constructor({ price }: IndentInforVO) {
        super("MALL_GROW_UI");
        this.btnBuy.text = Lang.load(CommonText.YUAN) + price;
        this.scroll.setPosition(13, 108, 440, 185);
        this.scroll.setRender(MallGrowItem, { kind: "horizontal", gap: 20 });
        // The items run sideways, so scrolling up and down is switched off.
        this.scroll.scrollPolicyV = "off";
        this.addChild(this.scroll);
        this.initBtnTouch([this.btnBuy]);
    }

    refresh(): void {
        const { isGrow } = StoreProxy.instance.store;
        // Button and tip exclude each other, as both hang on isGrow.
        this.btnBuy.visible = !isGrow;
        this.groupTip.visible = isGrow;
        // Set again at each refresh, so that the items redraw their grey and claim state.
        this.scroll.dataList = MallGrowProxy.instance.list;
    }
}
