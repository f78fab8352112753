/*
 * Lists the goods of the pack shop in a scrolling grid of three columns. The list is built in
 * `initilize`, which the panel calls on each `show`, so goods unlocked since the last visit
 * appear.
 */
import { ConfigGame } from "../../config/ConfigGame";
import { Favour, Npc } from "../../config/ids/Npc";
import type { Shop_Pack_Infor_VO } from "../../config/town/Shop_Pack_Infor_VO";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FeelProxy } from "../../model/lord/FeelProxy";
import { ShopPackItem } from "./ShopPackItem";

export class ShopPackUI extends LayoutEUI {
    private readonly scroll = new ListScroller<Shop_Pack_Infor_VO>();

    constructor() {
        super("SHOP_PACK_UI");
        this.scroll.setPosition(38, 56, 826, 318);
        this.scroll.setRender(ShopPackItem, { kind: "tile", columns: 3, gap: 35, rowGap: 20 });
        this.addChild(this.scroll);
    }

    /** Some goods are unlocked by the shopkeeper's affection. */
    initilize(): void {
        const unlocked = FeelProxy.instance.getUnlockList(Npc.SHOP, Favour.SHOP_GOODS);
        // Goods without `isLock` are listed regardless of affection; locked ones need their id
        // among those unlocked for this NPC.
        this.scroll.dataList = ConfigGame.instance.dict.shop_pack.filter(({ id, isLock }) => !isLock || unlocked.includes(id));
    }
}
