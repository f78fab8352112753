/*
 * Runs the friends tab, where FriendProxy.cur, the chosen friend, decides whose lines are shown
 * and who receives what is sent. Incoming lines either join the open talk or mark their sender in
 * the menu. Changes of status arrive as events and may replace the whole list, after which the
 * chosen friend has to be found again.
 */
import type { GameEvent } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import type { ChatData } from "../../model/chat/ChatData";
import { ChatProxy } from "../../model/chat/ChatProxy";
import type { FriendData } from "../../model/chat/FriendData";
import { FriendProxy } from "../../model/chat/FriendProxy";
import { ChatChannel } from "../../net/api/ChatChannel";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ChatChildPanel } from "../chat/ChatChildPanel";
import type { ChatHallPanel } from "../chat/ChatHallPanel";
import { ChatFriendUI } from "./ChatFriendUI";
import { FriendDelPanel } from "./FriendDelPanel";
import { FriendText } from "./FriendText";

/** The player's friends, and what he and one of them say to each other. */
export class ChatFriendPanel extends ChatChildPanel<ChatFriendUI> {
    protected override readonly view = ChatFriendUI;
    private removal: FriendDelPanel | null = null;

    constructor(parent: ChatHallPanel) {
        super(parent, ChatChannel.FRIENDS, 5);
    }

    override layout(): void {
        super.layout();
        this.listen(EventName.FRIEND_STATUS, this.onStatus);
    }

    /**
     * Gives 0 while no friend is chosen; send() stops before such a line could go out.
     */
    protected get target(): number {
        return FriendProxy.instance.cur?.uid ?? 0;
    }

    override async initilize(): Promise<void> {
        if (!FriendProxy.instance.listLoaded) await FriendProxy.instance.reqList();
        // The player may have changed tabs or closed the window while the list was loading; going
        // on would open this tab over another.
        if (!this._parent.isShown(this)) return;
        // Must come before super.initilize(), so that the view starts with no row selected.
        FriendProxy.instance.cur = null;
        super.initilize();
    }

    /**
     * The view picks the lines of the chosen friend from ChatProxy itself, since the channel holds
     * those of all friends together.
     */
    protected override showLines(): void {
        this._ui.refreshTalk();
    }

    override onPanel(event: PanelEvent<ChatFriendUI>): void {
        if (event.nameType === "btnDel") this.askRemoval();
        else super.onPanel(event);
    }

    protected override async send(): Promise<void> {
        if (FriendProxy.instance.cur) await super.send();
        else EffectManager.addPopLang(FriendText.CHOOSE_FRIEND);
    }

    override chatCallback(line: ChatData): void {
        if (!this.isOpen) return;
        const { uid, isSelf } = line;
        // An own line always refreshes the talk; another's does so only if he is the chosen
        // friend. With friend 42 chosen, a line from 43 just marks his row.
        if (isSelf || uid === FriendProxy.instance.cur?.uid) {
            line.isFriendCache = false;
            // The talk is on screen, so the line counts as read; the player's own need no such
            // note.
            if (!isSelf) ChatProxy.instance.noteRead(uid);
            this._ui.refreshTalk();
        } else {
            FriendProxy.instance.setDotEnable(uid);
            this._ui.refreshMenu();
        }
    }

    /**
     * An event with a friend concerns him alone; one with null means that the list has to be
     * fetched again.
     */
    private async onStatus({ data: friend }: GameEvent<FriendData | null>): Promise<void> {
        if (!this.isOpen) return;
        const friends = FriendProxy.instance;
        if (!friend) {
            await friends.reqList();
            // The chosen friend is looked up by uid in the new list, because the view compares
            // friends as objects and would not recognise an old one.
            friends.cur = friends.cur && friends.getFriend(friends.cur.uid);
            // The tab may have closed during the request. The proxy is brought up to date before
            // this, the view only if it is open.
            if (!this.isOpen) return;
        }
        this._ui.showFriends();
        // The talk is redrawn for a new list, with nobody chosen, or if the chosen friend changed.
        // When another friend comes online, the menu is enough.
        if (!friend || !friends.cur || friend === friends.cur) this._ui.refreshTalk();
    }

    private askRemoval(): void {
        this.removal ??= new FriendDelPanel(this.delCallback, this);
        this.removal.show();
    }

    /**
     * Runs after the server has removed the friend. Besides taking him out here, it marks the list
     * as not loaded, so the next opening of the tab fetches it.
     */
    delCallback(): void {
        const friends = FriendProxy.instance;
        if (friends.cur) friends.remove(friends.cur.uid);
        friends.listLoaded = false;
    }

    override destroy(): void {
        super.destroy();
        this.removal?.destroy();
    }
}
