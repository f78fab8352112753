/*
 * Runs the pack shop's purchases from the chosen row to the reward text. `onPanel` remembers the
 * row and opens the amount panel, which calls `handleBuy` once the player has confirmed.
 */
import type { Shop_Pack_Infor_VO } from "../../config/town/Shop_Pack_Infor_VO";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { buyPack } from "../../model/town/market";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ANpcPage } from "../street/ANpcPage";
import { NpcFuncPanel } from "../street/NpcFuncPanel";
import { ShopAmountPanel } from "./ShopAmountPanel";
import { ShopPackUI } from "./ShopPackUI";

/** The market's shop for battle items; purchases raise the shopkeeper's affection. */
export class ShopPackPanel extends ANpcPage<ShopPackUI> {
    protected override readonly view = ShopPackUI;
    /**
     * Kept between the press and the confirmation, because the amount panel returns only a number.
     */
    private row: Shop_Pack_Infor_VO | null = null;
    private amountPanel: ShopAmountPanel | null = null;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ data }: PanelEvent<ShopPackUI, Shop_Pack_Infor_VO>): void {
        this.row = data;
        const { goodInfo, price } = this.row;
        // One amount panel serves all rows, since `handleBuy` reads `row` at the time of the call.
        this.amountPanel ??= new ShopAmountPanel(this.handleBuy, this);
        this.amountPanel.initilize(goodInfo, price.baseInfo, price.amount);
    }

    handleBuy(amount: number): void {
        if (!this.row || amount <= 0) return;
        // A refused purchase ends here, with no refresh and no reward text.
        if (!buyPack(this.row, amount)) return;
        NpcFuncPanel.UI.refreshFeel();
        // Lets listeners outside this window, such as `NpcGroup`, update the NPC's value too.
        EventManager.dispatchEvent(EventName.REFRESH_FEEL, NpcFuncPanel.UI.vo);
        EffectManager.addRewardText(this.row.goodInfo, amount);
    }

    override destroy(): void {
        super.destroy();
        this.amountPanel?.destroy();
    }
}
