import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { WindowPanel } from "../../core/panel/WindowPanel";
import { cookBirds } from "../../model/bird/keepBirds";
import { StoreProxy } from "../../net/store/StoreProxy";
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
        if (!chosen.length) return;
        const rewards = cookBirds(chosen);
        await StoreProxy.instance.saveAwait();
        this.result.initilize(rewards);
        this.setVisible(false);
        EventManager.dispatchEvent(EventName.REFRESH_BIRD);
    }

    override destroy(): void {
        this.result.destroy();
        super.destroy();
    }
}
