/*
 * Runs a reroll from payment to redraw. The wash method gets a draw, saves, and hands the draw to
 * a result window where the player chooses. That window then calls washCallback, which updates the
 * wearer, redraws the page and announces the change.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { washGrail } from "../../model/grail/grailSmith";
import { StoreProxy } from "../../net/store/StoreProxy";
import { TipID } from "../../ui/tips/TipID";
import { TipManager } from "../../ui/tips/TipManager";
import { GrailFuncPanel } from "./GrailFuncPanel";
import { GrailWashResultPanel } from "./GrailWashResultPanel";
import { GrailWashUI } from "./GrailWashUI";

/** Rerolls a grail's attributes. */
export class GrailWashPanel extends GrailFuncPanel<GrailWashUI> {
    protected override readonly view = GrailWashUI;
    private result: GrailWashResultPanel | null = null;

    override show(): void {
        super.show();
        this._ui.initilize(this.owner.UI.vo);
    }

    override onPanel({ nameType }: PanelEvent<GrailWashUI>): void {
        if (nameType === "btnDetail") TipManager.instance.show(TipID.GRAIL, this._ui.vo.baseInfo);
        else if (nameType === "btnOK") void this.wash();
    }

    /** Saves the payment before showing the new attributes. */
    private async wash(): Promise<void> {
        const { vo } = this._ui;
        const drawn = washGrail(vo);
        // Without a draw nothing is saved and no result window opens.
        if (!drawn) return;
        await StoreProxy.instance.saveAwait();
        // Built at the first reroll and reused for later ones, so destroy has to cope with it
        // being null.
        this.result ??= new GrailWashResultPanel(this);
        this.result.initilize(vo, drawn);
    }

    washCallback(): void {
        // An unworn grail has no owner, and then no hero needs an update.
        this._ui.vo.owner?.updateAtt();
        this._ui.refresh();
        EventManager.dispatchEvent(EventName.REFRESH_GRAIL);
    }

    override destroy(): void {
        super.destroy();
        this.result?.destroy();
    }
}
