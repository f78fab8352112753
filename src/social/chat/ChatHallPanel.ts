/*
 * Brings a player into the chat and out again: it asks how many are online, connects the socket,
 * opens the chat at the server and only then shows the window. One child panel is on screen at a
 * time, chosen by the tab index of the view. Each incoming line passes through chatCallback, which
 * sets red dots for tabs that are not selected. The connection belongs to the shared proxies, so
 * closing the window must also release it there.
 */
import { Lang } from "../../config/Lang";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { ChatData } from "../../model/chat/ChatData";
import { ChatProxy } from "../../model/chat/ChatProxy";
import { FriendProxy } from "../../model/chat/FriendProxy";
import { ChatChannel } from "../../net/api/ChatChannel";
import { SocketProxy } from "../../net/socket/SocketProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { ChatApplyPanel } from "../friend/ChatApplyPanel";
import { ChatFriendPanel } from "../friend/ChatFriendPanel";
import type { ChatChildPanel } from "./ChatChildPanel";
import { ChatHallUI } from "./ChatHallUI";
import { ChatPublicPanel } from "./ChatPublicPanel";
import { ChatText } from "./ChatText";
import { ChatUnionPanel } from "./ChatUnionPanel";

/**
 * More players than this shut the hall: with 1000 online one still gets in, with 1001 the notice
 * appears instead.
 */
const CROWD = 1000;

/** The chat window, with tabs for everybody, friends and the guild. Its WebSocket is open as long as the window is. */
export class ChatHallPanel extends TweenPanel<ChatHallUI> {
    protected override readonly view = ChatHallUI;
    /**
     * The order matters: a position here is the view's tab index, and chatCallback compares that
     * index with the channel number of a line.
     */
    private readonly tabs: readonly ChatChildPanel[] = [new ChatPublicPanel(this), new ChatFriendPanel(this), new ChatUnionPanel(this)];
    private cur: ChatChildPanel | null = null;
    private applies: ChatApplyPanel | null = null;
    /**
     * Set by destroy(). A waiting initilize() cannot be cancelled, so it looks at this flag when
     * it resumes.
     */
    private gone = false;

    constructor() {
        super(true, 1, "UNION_POP_BG_jpg");
        this.open_frame_hide = true;
        this.sound_show = "AUDIO_OPEN";
    }

    async initilize(): Promise<void> {
        const [chat, friends] = [ChatProxy.instance, FriendProxy.instance];
        friends.cur = null;
        const players = await chat.reqOnline();
        // Without a count from the server the window stays shut, with no message from here.
        if (players === null || this.gone) return;
        if (players > CROWD) {
            EffectManager.addPopLang(ChatText.HALL_FULL);
            return;
        }
        if (!(await SocketProxy.instance.connect())) return;
        chat.enter();
        const open = await chat.reqOpen(this.chatCallback, this);
        // The socket is connected by now, so a refusal or a panel destroyed meanwhile has to hang
        // up and not merely return.
        if (!open || this.gone) {
            this.hangUp();
            return;
        }
        friends.initilize();
        this.show();
    }

    /**
     * The view selects its first tab before changeTab() reads selectIndex, otherwise the panel of
     * an earlier selection could open.
     */
    override show(): void {
        super.show();
        this._ui.initilize();
        this.changeTab();
    }

    override layout(): void {
        super.layout();
        this.listen(EventName.FRIEND_APPLY, () => this._ui.refreshApply());
    }

    override onPanel({ nameType }: PanelEvent<ChatHallUI>): void {
        if (nameType === "btnClose") PromptFrame.instance.create(Lang.load(ChatText.ASK_LEAVE), this.close, this);
        else if (nameType === "changeTab") this.changeTab();
        else if (nameType === "btnApply") this.openApplies();
    }

    changeTab(): void {
        this.cur?.close();
        // Set before initilize(), because the friends tab asks isShown() in there and would give
        // up if it were not yet the current one.
        this.cur = this.tabs[this._ui.selectIndex];
        this.cur.initilize();
        this._ui.hideDot(this._ui.selectIndex);
    }

    /** Whether the tab is still selected, for those that had to wait for the server. */
    isShown(tab: ChatChildPanel): boolean {
        // After close() no tab is current, so a reply that comes later is ignored too.
        return this.cur === tab;
    }

    /** Called for every message: shows a red dot if its tab is not open. */
    chatCallback({ type, uid, isSelf }: ChatData): void {
        // The player's own lines and those of the selected tab need no dot.
        if (!this.isOpen || isSelf || type === this._ui.selectIndex) return;
        this._ui.showDot(type);
        // Besides the dot on the tab, the sender is marked, so that his row can show who wrote.
        if (type === ChatChannel.FRIENDS) FriendProxy.instance.setDotEnable(uid);
    }

    /**
     * The panel for requests is made at the first click and used again after that.
     */
    private openApplies(): void {
        FriendProxy.instance.noteApply(false);
        this.applies ??= new ChatApplyPanel();
        void this.applies.initilize();
    }

    override close(): void {
        super.close();
        this.cur?.close();
        this.cur = null;
        this.hangUp();
    }

    /**
     * Serves close(), destroy() and an opening that failed halfway.
     */
    private hangUp(): void {
        ChatProxy.instance.clean();
        SocketProxy.instance.so.close();
    }

    override destroy(): void {
        this.gone = true;
        // Only an open window still holds the connection here: close() has hung up already, and an
        // initilize() waiting for reqOpen() does so itself once it sees the flag.
        if (this.isOpen) this.hangUp();
        super.destroy();
        for (const tab of this.tabs) tab.destroy();
        this.applies?.destroy();
    }
}
