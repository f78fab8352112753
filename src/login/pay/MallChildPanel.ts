/*
 * Base of the mall's tabs: it puts the view into the mall's group and redraws it through the
 * subclass's refresh. A purchase redraws later, from the platform's callback, while a claim is
 * settled within the call and also announces the red dots.
 */
import type { IndentInforVO } from "../../config/pay/IndentInforVO";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { BasePanel } from "../../core/panel/BasePanel";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { ClaimVO } from "../../model/ClaimVO";
import { claim } from "../../model/claim";
import { platform } from "../../platform/platform";
import type { MallPanel } from "./MallPanel";

/** A tab of the mall, whose view follows what is bought and taken in it. */
export abstract class MallChildPanel<View extends LayoutEUI = LayoutEUI> extends BasePanel<View> {
    protected override readonly daily = true;

    constructor(protected readonly _parent: MallPanel) {
        super(false);
    }

    protected abstract refresh(): void;

    protected override place(view: View): void {
        // The mall's own UI must exist by now, since the assertion checks nothing at run time.
        this.add(view, this._parent.UI!.group);
    }

    override show(): void {
        super.show();
        this.refresh();
    }

    protected buy(product: IndentInforVO): void {
        platform.pay(product, this.handleBought, this);
    }

    /** The payment may be confirmed after the mall was closed. */
    protected handleBought(): void {
        if (this._active) this.refresh();
    }

    protected claim(reward: ClaimVO): void {
        // A refused claim ends here, with no redraw and no event.
        if (!claim(reward)) return;
        this.refresh();
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }
}
