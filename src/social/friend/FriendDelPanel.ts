/*
 * Asks the player to type a word before a friend is deleted at the server. show() remembers the
 * friend, the OK button checks the word and sends the request, and on success the owner's callback
 * updates the local list.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import type { FriendData } from "../../model/chat/FriendData";
import { FriendProxy } from "../../model/chat/FriendProxy";
import { ask } from "../../net/ask";
import { Friend_Del_Req } from "../../net/req/chat/Friend_Del_Req";
import { FriendDelUI } from "./FriendDelUI";

/**
 * Compared without outer spaces but with case: yes with spaces around it passes, Yes does not.
 */
const WORD = "yes";

/** Removes a friend, after the player has typed a confirmation. */
export class FriendDelPanel extends TweenPanel<FriendDelUI> {
    protected override readonly view = FriendDelUI;
    private friend!: FriendData;

    constructor(
        private readonly callback: () => void,
        private readonly owner: unknown,
    ) {
        super();
    }

    override show(): void {
        super.show();
        // Needs a chosen friend; the button leading here is visible only then. He is kept, so the
        // request names the one in the question even if the choice changes.
        this.friend = FriendProxy.instance.cur!;
        this._ui.initilize(this.friend);
    }

    override onPanel({ nameType }: PanelEvent<FriendDelUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnOK" && this._ui.txtInput.text.trim() === WORD) void this.remove();
    }

    private async remove(): Promise<void> {
        if (!(await ask(new Friend_Del_Req(), this.friend.uid)) || !this.isOpen) return;
        // The callback is a plain method reference, so it is called with its owner as this.
        this.callback.call(this.owner);
        this.setVisible(false);
        SoundManager.audio.play("AUDIO_CANCEL");
    }
}
