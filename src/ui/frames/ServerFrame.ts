import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { single } from "../../engine/single";
import { ConfirmUI } from "./ConfirmUI";
import { PromptUI } from "./PromptUI";

type UI = ConfirmUI | PromptUI;

/** Messages from the server or about the connection. A separate frame, so that no other message can replace or cover them. */
export class ServerFrame extends TweenPanel<UI> {
    static get instance(): ServerFrame {
        return single(ServerFrame);
    }

    protected override readonly outlives = true;
    private callback: (() => void) | null = null;
    private leave: (() => void) | null = null;

    constructor() {
        super();
        this.open_mask_touch = false;
        this.sound_show = "AUDIO_ERROR";
        this.sound_close = null;
    }

    /** `leave` adds a button to cancel. */
    create(html: string, callback: (() => void) | null = null, leave: (() => void) | null = null, pause = false): void {
        this.destroy();
        this.callback = callback;
        this.leave = leave;
        this.show();
        this._ui.txtInfor.textFlow = html;
        if (pause) this.pauseGame();
    }

    protected override newUI(): UI {
        return this.leave ? new PromptUI() : new ConfirmUI();
    }

    protected override place(view: UI): void {
        this.addCenter(view, Layers.callLayer);
    }

    /** Closes before calling back, as the callback may open it again. */
    override onPanel({ nameType }: PanelEvent<PromptUI>): void {
        const { callback, leave } = this;
        this.destroy();
        if (nameType === "btnOK") callback?.();
        else leave?.();
    }
}
