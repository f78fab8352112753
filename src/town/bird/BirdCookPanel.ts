import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { WindowPanel } from "../../core/panel/WindowPanel";
import { BirdCookResultPanel } from "./BirdCookResultPanel";
import { BirdCookUI } from "./BirdCookUI";
import { cookBirds } from "./cookBirds";

/** Chooses several birds for one pot. */
export class BirdCookPanel extends WindowPanel<BirdCookUI> {
    protected override readonly view = BirdCookUI;
    private readonly result = new BirdCookResultPanel();

    override onPanel(): void {
        void this.cook();
    }

    private async cook(): Promise<void> {
        const { chosen } = this._ui;
        if (!chosen.length) return;
        this.result.initilize(await cookBirds(chosen));
        this.setVisible(false);
        EventManager.dispatchEvent(EventName.REFRESH_BIRD);
    }

    override destroy(): void {
        this.result.destroy();
        super.destroy();
    }
}
