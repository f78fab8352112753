/*
 * Turns button taps of the climb window into a battle, a restart or closing. It holds no progress
 * itself: each action looks the climb up again through `FubenProxy`, and after a restart the view
 * is refilled from there.
 */
import { Dungeon } from "../../config/ids/Dungeon";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { WindowPanel } from "../../core/panel/WindowPanel";
import { Location } from "../../core/scene/Location";
import { SceneManager } from "../../core/scene/SceneManager";
import { Ink } from "../../engine/inks";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { restartClimb } from "../../model/fuben/restartClimb";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BlcEnterUI } from "./BlcEnterUI";
import { FubenText } from "./FubenText";

/** The daily climb: on to the next floor, or back to the first for a price. */
export class BlcEnterPanel extends WindowPanel<BlcEnterUI> {
    protected override readonly view = BlcEnterUI;
    protected override readonly daily = true;

    constructor() {
        super();
        this.sound_show = null;
    }

    override onPanel({ nameType }: PanelEvent<BlcEnterUI>): void {
        // The finished check repeats what the view shows by disabling the button, so a tap on a
        // completed climb still starts no battle.
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnReset") this.handleReset();
        else if (nameType === "btnEnter" && !FubenProxy.instance.getVO(Dungeon.BLC).isFinish)
            void SceneManager.instance.createBattle(Location.BLC, null);
    }

    private handleReset(): void {
        const climb = FubenProxy.instance.getVO(Dungeon.BLC);
        // On the first floor there is nothing to go back from, so the tap ends without a message
        // and without using a chance.
        if (climb.cur.v <= 0) return;
        if (climb.leftEnterNum <= 0) EffectManager.addPopLang(FubenText.NO_CHANCE_LEFT);
        else if (restartClimb(climb)) {
            // Reached only when `restartClimb` reports success. The window redraws itself, and the
            // event tells other listeners that the dungeon state has changed.
            this._ui.initilize();
            EventManager.dispatchEvent(EventName.REFRESH_FUBEN);
            EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
        }
    }
}
