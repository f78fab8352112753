import type { IndentInforVO } from "../../config/pay/IndentInforVO";
import type { IRender } from "../../core/IRender";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { platform } from "../../platform/platform";
import { ActivityPanel } from "./ActivityPanel";
import { PayTimeboxUI } from "./PayTimeboxUI";

/** One pack for a short while. */
export class PayTimeboxPanel extends ActivityPanel implements IRender {
    private _ui!: PayTimeboxUI;
    private product!: IndentInforVO;

    constructor() {
        super(true);
    }

    initilize(product: IndentInforVO): void {
        this.product = product;
        this.show();
        this._ui.initilize(product);
    }

    override layout(): void {
        super.layout();
        this._ui = new PayTimeboxUI();
        this.addCenter(this._ui, Layers.popLayer);
        this.animate(true);
    }

    protected refresh(): void {}

    update(): void {
        if (this.isOpen) this._ui.update();
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnBuy") platform.pay(this.product, this.handleBought, this);
        else this.close();
    }

    /** The window has mostly gone with its button by now. */
    private handleBought(): void {
        this.setVisible(false);
        TimeProxy.instance.getVO(8)?.cur.setv(0);
    }
}
