import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { AFjzWindow } from "./AFjzWindow";
import { Fjz_BagManager } from "./Fjz_BagManager";
import { FjzBagUI } from "./FjzBagUI";
import type { FjzGoodVO } from "./FjzGoodVO";

/** What the player's bag holds in this ambush. */
export class FjzBagPanel extends AFjzWindow {
    private _ui!: FjzBagUI;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override layout(): void {
        super.layout();
        this._ui = new FjzBagUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override onPanel({ nameType, data }: PanelEvent<unknown>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnRemove") this.handleRemove(data as FjzGoodVO);
    }

    handleRemove(good: FjzGoodVO): void {
        Fjz_BagManager.instance.remove(good);
        this._ui.refresh();
        SoundManager.audio.play("AUDIO_CANCEL");
    }
}
