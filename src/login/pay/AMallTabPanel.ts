import type { IndentInforVO } from "../../config/pay/IndentInforVO";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { MallChildPanel } from "../../core/panel/MallChildPanel";
import type { ClaimVO } from "../../model/ClaimVO";
import { claim } from "../../model/claim";
import { platform } from "../../platform/platform";

/** A tab of the mall, whose view follows what is bought and taken in it. */
export abstract class AMallTabPanel<View extends LayoutEUI = LayoutEUI> extends MallChildPanel<View> {
    protected abstract refresh(): void;

    override show(): void {
        super.show();
        this.refresh();
    }

    protected buy(product: IndentInforVO): void {
        platform.pay(product, this.handleBought, this);
    }

    /** The order may be confirmed after the mall has gone. */
    protected handleBought(): void {
        if (this._active) this.refresh();
    }

    protected claim(reward: ClaimVO): void {
        if (!claim(reward)) return;
        this.refresh();
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }
}
