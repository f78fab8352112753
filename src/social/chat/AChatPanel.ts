/*
 * Joins one channel's `ChatHandler` to the view that shows it. The constructor registers for new
 * lines, `layout` builds the view, and `initilize` fills it at opening. `send` starts a cooldown
 * that `update` advances and shows on the button. The handler belongs to `ChatProxy` and outlives
 * the panel, so `destroy` has to detach from it.
 */
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { ChatChildPanel } from "../../core/panel/ChatChildPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import type { ChatData } from "../../model/chat/ChatData";
import type { ChatHandler } from "../../model/chat/ChatHandler";
import { ChatProxy } from "../../model/chat/ChatProxy";
import { SocketProxy } from "../../net/socket/SocketProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { AChatUI } from "./AChatUI";
import type { ChatHallPanel } from "./ChatHallPanel";

/** A channel of the chat: what was said in it, and a line to say something. */
export abstract class AChatPanel extends ChatChildPanel implements IRender {
    /**
     * Narrows the type of the inherited field; `declare` keeps it from being defined again and
     * losing the value set by the base class.
     */
    declare protected readonly _parent: ChatHallPanel;
    /**
     * Unset until `layout` has run, so nothing may touch it before.
     */
    private view!: AChatUI;
    private readonly handler: ChatHandler;
    /** Runs only while this channel is looked at. */
    private readonly rest = new FixTimer();

    /** `pause`: seconds between two lines of the player. */
    constructor(
        parent: ChatHallPanel,
        private readonly channel: number,
        private readonly pause: number,
    ) {
        super(parent);
        this.handler = ChatProxy.instance.handles[channel];
        this.handler.initilize(this.chatCallback, this);
    }

    protected abstract newUI(): AChatUI;
    /** Whom the player speaks to. */
    protected abstract get target(): number;

    override layout(): void {
        super.layout();
        this.view = this.newUI();
        this.addUI(this.view);
        this.animate(true);
    }

    override initilize(): void {
        this.show();
        this.view.initilize();
        this.showLines();
        this.showRest();
    }

    protected showLines(): void {
        this.view.showLines(this.handler.list);
    }

    chatCallback(_line: ChatData): void {
        // Lines arriving while the panel is closed are not drawn; `initilize` shows the handler's
        // whole list at the next opening.
        if (this.isOpen) this.view.showNew();
    }

    override onPanel({ nameType }: PanelEvent<unknown>): void {
        if (nameType === "btnSend") this.send();
    }

    protected send(): void {
        const text = this.view.txtInput.text.trim();
        // The field may hold its hint as text, which must not be sent as a message.
        if (!text || text === this.view.txtInput.hint) return;
        // Checked before the field is cleared, so the text is not wiped when the connection is
        // lost.
        if (!SocketProxy.instance.so.connected) {
            EffectManager.addPopLang(685);
            this._parent.close();
            return;
        }
        void ChatProxy.instance.send(this.channel, this.target, text);
        this.rest.start(this.pause);
        this.view.txtInput.text = "";
        SoundManager.audio.play("AUDIO_DIALOG");
    }

    update(): void {
        // A closed panel does not advance the timer, so the cooldown stands still until it is
        // opened again.
        if (!this.isOpen) return;
        this.rest.update();
        this.showRest();
    }

    private showRest(): void {
        // Rounded up, so 2.1 seconds show as 3 and the button does not reach 0 while the timer
        // still runs.
        this.view.showRest(this.rest.running ? Math.ceil(this.rest.leftTime) : 0);
    }

    override destroy(): void {
        super.destroy();
        this.handler.initilize(null, null);
    }
}
