/*
 * Fetches the pending friend requests, shows them and sends the player's answers back. A click in
 * a row arrives with that row's request, and the row goes away once the server has accepted the
 * answer. Requests to others go out through FriendProxy from the input field.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { FriendProxy } from "../../model/chat/FriendProxy";
import { ask } from "../../net/ask";
import { Friend_Apply_Agree_Req } from "../../net/req/chat/Friend_Apply_Agree_Req";
import { Friend_Apply_Get_Req } from "../../net/req/chat/Friend_Apply_Get_Req";
import { Friend_Apply_Refuse_Req } from "../../net/req/chat/Friend_Apply_Refuse_Req";
import type { FriendApplyData } from "../../net/req/chat/FriendApplyData";
import { StoreProxy } from "../../net/store/StoreProxy";
import type { ChatApplyItem } from "./ChatApplyItem";
import { ChatApplyUI } from "./ChatApplyUI";

/** Friend requests received, and a field to send one by user id. */
export class ChatApplyPanel extends TweenPanel<ChatApplyUI> {
    protected override readonly view = ChatApplyUI;
    private gone = false;

    /**
     * Asks first and shows afterwards, so without an answer the window does not appear. Each call
     * fetches the list anew.
     */
    async initilize(): Promise<void> {
        const answer = await ask(new Friend_Apply_Get_Req());
        if (!answer || this.gone) return;
        this.show();
        this._ui.initilize(answer[0]);
    }

    override onPanel({ nameType, data }: PanelEvent<ChatApplyUI | ChatApplyItem, FriendApplyData>): void {
        if (nameType === "btnAdd") this.addFriend();
        else if (nameType === "btnAgree") void this.answer(new Friend_Apply_Agree_Req(), data);
        else if (nameType === "btnRefuse") void this.answer(new Friend_Apply_Refuse_Req(), data);
    }

    /**
     * Agreeing and refusing differ only in the request. If it fails, the row stays and the player
     * can try again.
     */
    private async answer(request: Friend_Apply_Agree_Req | Friend_Apply_Refuse_Req, apply: FriendApplyData): Promise<void> {
        if (!(await ask(request, apply.uid)) || this.gone) return;
        this._ui.remove(apply);
        SoundManager.audio.play("AUDIO_CONFIRM");
    }

    private addFriend(): void {
        const { txtInput } = this._ui;
        const number = txtInput.text.trim();
        // An empty field or the player's own id is ignored and the text kept. The comparison is
        // numeric, so for id 12 an input of 012 counts as his own.
        if (!number || Number(number) === StoreProxy.instance.cache.account?.uid) return;
        // a name is nobody's number, which the server says
        void FriendProxy.instance.reqAddapply(/^\d+$/.test(number) ? Number(number) : 0);
        // Cleared at once, without waiting for the reply.
        txtInput.text = "";
    }

    override destroy(): void {
        super.destroy();
        // Keeps replies still under way from touching the view.
        this.gone = true;
    }
}
