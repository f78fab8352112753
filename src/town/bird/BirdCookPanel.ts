/*
 * Passes the birds selected in its view to a result panel of its own and hides once that is done.
 * Any button event of the view starts the cooking.
 */
import { WindowPanel } from "../../core/panel/WindowPanel";
import { BirdCookResultPanel } from "./BirdCookResultPanel";
import { BirdCookUI } from "./BirdCookUI";

/** Chooses several birds for one pot. */
export class BirdCookPanel extends WindowPanel<BirdCookUI> {
    protected override readonly view = BirdCookUI;
    private readonly result = new BirdCookResultPanel();

    override onPanel(): void {
        void this.cook();
    }

    private async cook(): Promise<void> {
        const { chosen } = this._ui;
        // An empty selection ends here, before anything is cooked or saved.
        if (!chosen.length) return;
        await this.result.cook(chosen);
        this.setVisible(false);
    }

    override destroy(): void {
        this.result.destroy();
        super.destroy();
    }
}
