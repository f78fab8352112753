/*
 * Shows the bird collection inside the house panel and opens the three panels that act on it. A
 * tap on a bird leads to its details, the buttons to catching and cooking. The list is redrawn on
 * each opening, on the bird refresh event, and when the catch panel asks for it directly.
 */
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { BirdProxy } from "../../model/bird/BirdProxy";
import type { BirdVO } from "../../model/bird/BirdVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BirdBagUI } from "./BirdBagUI";
import { BirdCatchPanel } from "./BirdCatchPanel";
import { BirdCookPanel } from "./BirdCookPanel";
import { BirdDetailPanel } from "./BirdDetailPanel";
import { BirdText } from "./BirdText";

/** All birds of the lord, and the ways to more and to fewer. */
export class BirdBagPanel extends BasePanel<BirdBagUI> {
    protected override readonly view = BirdBagUI;
    protected override readonly daily = true;
    private readonly detail = new BirdDetailPanel();
    private readonly cook = new BirdCookPanel();
    /**
     * Receives this panel, so that it can call refresh when it closes after a catch.
     */
    private readonly catching = new BirdCatchPanel(this);

    constructor(private readonly house: BasePanel) {
        super(false);
    }

    protected override place(): void {
        // The list lives in the house's own layout, so the house must already have its UI when
        // this runs.
        this.add(this._ui, this.house.UI!, 25, 19);
    }

    override layout(): void {
        super.layout();
        this.listen(EventName.REFRESH_BIRD, this.refresh);
    }

    override show(): void {
        super.show();
        this.refresh();
    }

    refresh(): void {
        this._ui.initilize();
    }

    override onPanel({ nameType, data }: PanelEvent<BirdBagUI, BirdVO>): void {
        if (nameType === "selectItem") this.detail.initilize(data);
        else if (nameType === "btnCatch") this.catching.show();
        else if (!BirdProxy.instance.list.length) EffectManager.addPopLang(BirdText.NONE_TO_COOK);
        else this.cook.show();
    }

    override destroy(): void {
        // The three panels are owned by this one and are destroyed along with it.
        for (const panel of [this.detail, this.cook, this.catching]) panel.destroy();
        super.destroy();
    }
}
