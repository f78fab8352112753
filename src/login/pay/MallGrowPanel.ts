/*
 * Sells the growth fund and hands out its steps. The buy button leads to the payment; any other
 * touch is taken as a claim on a step, which must first pass the check for the fund.
 */
import { Product } from "../../config/ids/Product";
import type { IndentInforVO } from "../../config/pay/IndentInforVO";
import { row } from "../../config/row";
import type { PanelEvent } from "../../core/PanelEvent";
import { Ink } from "../../engine/inks";
import type { MallGrowVO } from "../../model/pay/MallGrowVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { MallChildPanel } from "./MallChildPanel";
import { MallGrowUI } from "./MallGrowUI";
import { MallText } from "./MallText";

/** The growth fund, bought once, which pays for every area won. */
export class MallGrowPanel extends MallChildPanel<MallGrowUI> {
    /**
     * The view takes the product for its price, so it is built here, not named in a view field as
     * in the other tabs.
     */
    protected override newUI(): MallGrowUI {
        return new MallGrowUI(this.product);
    }

    private get product(): IndentInforVO {
        return row("server_indent", Product.GROWTH_FUND);
    }

    protected refresh(): void {
        this._ui.refresh();
    }

    override onPanel({ nameType, data }: PanelEvent<MallGrowUI, MallGrowVO>): void {
        if (nameType === "btnBuy") this.buy(this.product);
        else this.take(data);
    }

    protected override handleBought(): void {
        super.handleBought();
        // Unlike the redraw, the effect does not depend on the tab being active.
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
    }

    private take(step: MallGrowVO): void {
        // Checked before claim, so that no step is taken without the fund.
        if (!StoreProxy.instance.store.isGrow) {
            EffectManager.addPopLang(MallText.BUY_GROW_FIRST);
            return;
        }
        this.claim(step);
    }
}
