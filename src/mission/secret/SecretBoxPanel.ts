/*
 * Wraps the lock game in a window, steps the running lock and acts on its result. Success runs the
 * callback, which has to remove the window itself; a miss shows a message and closes it.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { WindowPanel } from "../../core/panel/WindowPanel";
import { EffectManager } from "../../ui/effects/EffectManager";
import { MissionText } from "../MissionText";
import { SecretBoxUI } from "./SecretBoxUI";

/** A treasure box with three locks; a miss leaves it closed. */
export class SecretBoxPanel extends WindowPanel<SecretBoxUI> {
    protected override readonly view = SecretBoxUI;
    private readonly _func: () => void;

    constructor(callback: () => void, owner: unknown) {
        super();
        // Bound here, so it can be called later without its owner.
        this._func = callback.bind(owner);
    }

    override layout(): void {
        super.layout();
        this._ui.label = "SecretBoxUI";
    }

    override onPanel({ nameType, data }: PanelEvent<SecretBoxUI, boolean>): void {
        if (nameType !== "onResult") return;
        if (data) this._func();
        else {
            EffectManager.addPopLang(MissionText.BOX_FAILED, "AUDIO_FAIL");
            this.close();
        }
    }

    update(): void {
        // No lock is current once the result is out, so nothing moves then.
        this._ui.curItem?.update();
    }
}
