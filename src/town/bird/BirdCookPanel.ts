import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { BirdCookResultPanel } from "./BirdCookResultPanel";
import { BirdCookUI } from "./BirdCookUI";
import { cookBirds } from "./cookBirds";

/** Chooses several birds for one pot. */
export class BirdCookPanel extends TweenPanel {
    private _ui!: BirdCookUI;
    private readonly result = new BirdCookResultPanel();

    override layout(): void {
        super.layout();
        this._ui = new BirdCookUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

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
