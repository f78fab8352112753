/*
 * Opens the bag of birds as a window and shows the details of a tapped bird. Apart from the close
 * button the view sends just "selectItem", so onPanel may treat any other event as carrying a
 * bird.
 */
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { WindowPanel } from "../../core/panel/WindowPanel";
import type { BirdVO } from "../../model/bird/BirdVO";
import { BirdDetailPanel } from "../../town/bird/BirdDetailPanel";
import { BirdPkBagUI } from "./BirdPkBagUI";

/** The lord's birds, and which of them must rest today. */
export class BirdPkBagPanel extends WindowPanel<BirdPkBagUI> {
    protected override readonly view = BirdPkBagUI;
    protected override readonly daily = true;
    private readonly detail = new BirdDetailPanel();

    override layout(): void {
        super.layout();
        this.listen(EventName.REFRESH_BIRD, this.refresh);
    }

    override onPanel({ nameType, data }: PanelEvent<BirdPkBagUI, BirdVO>): void {
        if (nameType === "btnClose") this.close();
        else this.detail.initilize(data, false);
    }

    private refresh(): void {
        if (this.isOpen) this._ui.initilize();
    }

    /**
     * The detail panel is created together with this one and belongs to it, so both go together.
     */
    override destroy(): void {
        this.detail.destroy();
        super.destroy();
    }
}
