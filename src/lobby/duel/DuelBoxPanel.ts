/*
 * Opens the list of chests and handles their claims. A tap on btnGet brings the chest along as the
 * event's data, and a successful claim updates both the list here and the chest display of the
 * lobby behind it.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { claim } from "../../model/claim";
import type { DuelBoxVO } from "../../model/duel/DuelBoxVO";
import { ADuelWindow } from "./ADuelWindow";
import type { DuelBoxItem } from "./DuelBoxItem";
import { DuelBoxUI } from "./DuelBoxUI";
import type { DuelPanel } from "./DuelPanel";

/** The chests for the day's wins. */
export class DuelBoxPanel extends ADuelWindow<DuelBoxUI> {
    protected override readonly view = DuelBoxUI;
    protected override readonly daily = true;

    constructor(private readonly lobby: Pick<DuelPanel, "showBox">) {
        super();
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType, data }: PanelEvent<DuelBoxUI | DuelBoxItem, DuelBoxVO>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnGet") this.open(data);
    }

    private open(box: DuelBoxVO): void {
        // A refused claim changes nothing on screen, so both refreshes are skipped.
        if (!claim(box)) return;
        this._ui.scroll.refresh();
        this.lobby.showBox();
    }
}
