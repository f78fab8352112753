/*
 * Joins one channel's `ChatHandler` to its view inside the chat window. Opening runs `initilize`,
 * which resumes the cooldown and fills the list; `close` stores what remains of it. `send` clears
 * the field at once, waits for the result and undoes this on failure. The handler is shared
 * through `ChatProxy`, so `destroy` detaches the callback.
 */
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { RealTimer } from "../../core/timer/RealTimer";
import type { ChatData } from "../../model/chat/ChatData";
import type { ChatHandler } from "../../model/chat/ChatHandler";
import { ChatProxy } from "../../model/chat/ChatProxy";
import { SocketProxy } from "../../net/socket/SocketProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { AChatUI } from "./AChatUI";
import type { ChatHallPanel } from "./ChatHallPanel";
import { ChatText } from "./ChatText";

/** A channel of the chat, shown as a tab of the chat window. */
export abstract class ChatChildPanel<View extends AChatUI = AChatUI> extends TweenPanel<View> implements IRender {
    private readonly handler: ChatHandler;
    /** The cooldown runs only while this tab is open; `left` keeps the rest meanwhile. */
    private readonly rest = new RealTimer();
    /**
     * Seconds of cooldown remaining at the last closing; 0 means nothing to resume.
     */
    private left = 0;

    /** `pause`: cooldown in seconds between two messages of the player. */
    constructor(
        protected readonly _parent: ChatHallPanel,
        private readonly channel: number,
        private readonly pause: number,
    ) {
        super(false);
        // Opening and closing a tab makes no sound of its own.
        this.sound_show = this.sound_close = null;
        this.handler = ChatProxy.instance.handles[channel];
        this.handler.initilize(this.chatCallback, this);
    }

    /** The recipient of the player's messages. */
    protected abstract get target(): number;

    protected override place(view: View): void {
        // The tab sits in the window's own group, so the parent's UI must exist before a tab is
        // placed.
        this.addCenter(view, this._parent.UI!.group);
    }

    override layout(): void {
        super.layout();
        this.animate("always");
    }

    initilize(): void {
        this.show();
        this._ui.initilize();
        // With a pause of 10 and the tab closed after 4 seconds, it goes on from 6.
        if (this.left) this.rest.start(this.left);
        this.showLines();
        this.showRest();
    }

    protected showLines(): void {
        this._ui.showLines(this.handler.list);
    }

    chatCallback(_line: ChatData): void {
        if (this.isOpen) this._ui.showNew();
    }

    override onPanel({ nameType }: PanelEvent<AChatUI>): void {
        if (nameType === "btnSend") void this.send();
    }

    /** Puts the text back into the input field when it could not be sent. */
    protected async send(): Promise<void> {
        const { txtInput } = this._ui;
        const text = txtInput.text.trim();
        if (!text || text === txtInput.hint) return;
        // Returns before anything is cleared, so the text stays in the field and no cooldown
        // begins.
        if (!SocketProxy.instance.so.connected) {
            EffectManager.addPopLang(ChatText.LINE_LOST);
            return;
        }
        // Cleared and locked before waiting, so that a second press cannot send the same text
        // again.
        txtInput.text = "";
        this.rest.start(this.pause);
        SoundManager.audio.play("AUDIO_DIALOG");
        if (await ChatProxy.instance.send(this.channel, this.target, text)) return;
        // The message failed, so the player may try again without waiting.
        this.rest.stop();
        // A text typed in the meantime is kept; the old one returns only to a field that is empty
        // or shows its hint.
        if (!txtInput.text || txtInput.text === txtInput.hint) txtInput.text = text;
    }

    update(): void {
        if (this.isOpen) this.showRest();
    }

    override close(): void {
        super.close();
        // Read before the timer is stopped, while it still holds the remaining time.
        this.left = this.rest.leftTime;
        this.rest.stop();
    }

    private showRest(): void {
        // Rounded up, so the last fraction of a second still shows as 1 and the button unlocks
        // when the timer ends.
        this._ui.showRest(this.rest.running ? Math.ceil(this.rest.leftTime) : 0);
    }

    override destroy(): void {
        super.destroy();
        this.rest.stop();
        this.handler.initilize(null, null);
    }
}
