/*
 * Shows the bag over the paused battle and lets the player throw goods away. onPanel receives the
 * taps of the window and of the items in its list.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { AFjzWindow } from "./AFjzWindow";
import { Fjz_BagManager } from "./Fjz_BagManager";
import type { FjzBagItem } from "./FjzBagItem";
import { FjzBagUI } from "./FjzBagUI";
import type { FjzGoodVO } from "./FjzGoodVO";

/** What the player's bag holds in this ambush. */
export class FjzBagPanel extends AFjzWindow<FjzBagUI> {
    protected override readonly view = FjzBagUI;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType, data }: PanelEvent<FjzBagUI | FjzBagItem, FjzGoodVO>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnRemove") this.handleRemove(data);
    }

    handleRemove(good: FjzGoodVO): void {
        // Must come before the refresh, which copies the manager's list; otherwise the removed
        // good would stay on screen.
        Fjz_BagManager.instance.remove(good);
        this._ui.refresh();
        SoundManager.audio.play("AUDIO_CANCEL");
    }
}
