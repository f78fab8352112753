import type { GameEvent } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import type { ChatData } from "../../model/chat/ChatData";
import type { FriendData } from "../../model/chat/FriendData";
import { FriendProxy } from "../../model/chat/FriendProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AChatPanel } from "../chat/AChatPanel";
import type { ChatHallPanel } from "../chat/ChatHallPanel";
import { ChatFriendUI } from "./ChatFriendUI";
import { FriendDelPanel } from "./FriendDelPanel";

/** The player's friends, and what he and one of them say to each other. */
export class ChatFriendPanel extends AChatPanel {
    private _ui!: ChatFriendUI;
    private removal: FriendDelPanel | null = null;

    constructor(parent: ChatHallPanel) {
        super(parent, 1, 5);
    }

    protected newUI(): ChatFriendUI {
        this._ui = new ChatFriendUI();
        this.listen(EventName.FRIEND_STATUS, this.onStatus);
        return this._ui;
    }

    protected get target(): number {
        return FriendProxy.instance.cur?.uid ?? 0;
    }

    override async initilize(): Promise<void> {
        if (!FriendProxy.instance.listLoaded) await FriendProxy.instance.reqList();
        if (!this._parent.isShown(this)) return;
        FriendProxy.instance.cur = null;
        super.initilize();
    }

    protected override showLines(): void {
        this._ui.refreshTalk();
    }

    override onPanel(event: PanelEvent): void {
        if (event.nameType === "btnDel") this.askRemoval();
        else super.onPanel(event);
    }

    protected override send(): void {
        if (FriendProxy.instance.cur) super.send();
        else EffectManager.addPopLang(693);
    }

    override chatCallback({ uid, isSelf }: ChatData): void {
        if (!this.isOpen) return;
        if (isSelf || uid === FriendProxy.instance.cur?.uid) this._ui.refreshTalk();
        else {
            FriendProxy.instance.setDotEnable(uid);
            this._ui.refreshMenu();
        }
    }

    private onStatus({ data: friend }: GameEvent<FriendData>): void {
        if (!this.isOpen) return;
        this._ui.refreshMenu();
        if (friend === FriendProxy.instance.cur) this._ui.refreshTalk();
    }

    private askRemoval(): void {
        this.removal ??= new FriendDelPanel(this.delCallback, this);
        this.removal.show();
    }

    delCallback(): void {
        const friends = FriendProxy.instance;
        friends.list = friends.list.filter(friend => friend !== friends.cur);
        friends.cur = null;
        friends.listLoaded = false;
        this._ui.showFriends();
        this._ui.refreshTalk();
    }

    override destroy(): void {
        super.destroy();
        this.removal?.destroy();
    }
}
