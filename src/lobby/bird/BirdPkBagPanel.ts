import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { BirdVO } from "../../model/bird/BirdVO";
import { BirdDetailPanel } from "../../town/bird/BirdDetailPanel";
import { BirdPkBagUI } from "./BirdPkBagUI";

/** The lord's birds, and which of them must rest today. */
export class BirdPkBagPanel extends TweenPanel {
    private _ui!: BirdPkBagUI;
    private readonly detail = new BirdDetailPanel();

    override layout(): void {
        super.layout();
        this._ui = new BirdPkBagUI();
        this.addCenter(this._ui, Layers.popLayer);
        this.listen(EventName.REFRESH_BIRD, this.refresh);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType, data }: PanelEvent): void {
        if (nameType === "btnClose") this.close();
        else this.detail.initilize(data as BirdVO, false);
    }

    private refresh(): void {
        if (this.isOpen) this._ui.initilize();
    }

    override destroy(): void {
        this.detail.destroy();
        super.destroy();
    }
}
