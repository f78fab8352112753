import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { EffectManager } from "../../ui/effects/EffectManager";
import { SecretBoxUI } from "./SecretBoxUI";

/** A treasure box with three locks; a miss leaves it closed. */
export class SecretBoxPanel extends TweenPanel {
    private _ui!: SecretBoxUI;
    private readonly _func: () => void;

    constructor(callback: () => void, owner: unknown) {
        super();
        this._func = callback.bind(owner);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override layout(): void {
        super.layout();
        this._ui = new SecretBoxUI();
        this._ui.label = "SecretBoxUI";
        this.addCenter(this._ui, Layers.popLayer);
    }

    override onPanel({ nameType, data }: PanelEvent<boolean>): void {
        if (nameType !== "onResult") return;
        if (data) this._func();
        else {
            EffectManager.addPopLang(501, "AUDIO_FAIL");
            this.close();
        }
    }

    update(): void {
        this._ui.curItem?.update();
    }
}
