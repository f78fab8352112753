/*
 * Shows the menu of friends beside the talk with the chosen one. FriendProxy.cur is the shared
 * state: selectMenu sets it, and showFriends and refreshTalk draw from it. The lines come from the
 * one list that ChatProxy keeps for the friends channel and are filtered at each redraw.
 */
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { ChatProxy } from "../../model/chat/ChatProxy";
import type { FriendData } from "../../model/chat/FriendData";
import { FriendProxy } from "../../model/chat/FriendProxy";
import { ChatChannel } from "../../net/api/ChatChannel";
import { AChatUI } from "../chat/AChatUI";
import { ChatFriendItem } from "./ChatFriendItem";
import { FriendText } from "./FriendText";

export class ChatFriendUI extends AChatUI {
    declare readonly txtNum: Label;
    declare readonly txtName: Label;
    declare readonly imgBG: Image;
    declare readonly btnDel: Image;
    declare readonly txtNone: Label;
    private readonly menu = new ListScroller<FriendData>();

    constructor() {
        super("CHAT_FRIEND_UI", 212, 34, 375);
        this.menu.setPosition(8, 34, 174, 400);
        this.menu.setRender(ChatFriendItem, { kind: "vertical", gap: 5 });
        this.menu.list.on("itemTap", ({ item }: { item: FriendData }) => this.selectMenu(item));
        this.addChild(this.menu);
        this.initDisplayTouch([this.btnDel]);
    }

    override initilize(): void {
        super.initilize();
        this.showFriends();
        this.menu.reset();
    }

    refreshNum(): void {
        this.txtNum.text = Lang.load(FriendText.FRIEND_COUNT, null, FriendProxy.instance.list.length);
    }

    /**
     * Fills the menu before selecting, as the index refers to the new list. The chosen friend is
     * found by identity, and -1 selects no row.
     */
    showFriends(): void {
        const { list, cur } = FriendProxy.instance;
        this.refreshNum();
        this.menu.dataList = list;
        this.menu.list.selectedIndex = cur ? list.indexOf(cur) : -1;
    }

    refreshMenu(): void {
        this.menu.refresh(true);
    }

    selectMenu(friend: FriendData): void {
        // A second tap on the chosen friend would only repeat the redraw and the sound.
        if (friend === FriendProxy.instance.cur) return;
        FriendProxy.instance.cur = friend;
        // Cleared before refreshMenu(), so that the redrawn row loses its mark.
        friend.hasDot = friend.hasCache = false;
        ChatProxy.instance.noteRead(friend.uid);
        this.refreshTalk();
        this.refreshMenu();
        SoundManager.audio.play("AUDIO_TAB");
    }

    /** The lines between the player and the chosen friend. */
    refreshTalk(): void {
        const { cur } = FriendProxy.instance;
        // Without a chosen friend there is nobody to delete and no name to put a background
        // behind; the note takes their place.
        this.btnDel.visible = this.imgBG.visible = cur !== null;
        this.txtNone.visible = cur === null;
        this.txtName.text = cur ? Lang.load(cur.isOnline ? FriendText.ONLINE : FriendText.OFFLINE, null, cur.nickname) : "";
        // Also drops the highlight, for instance after the chosen friend has been removed.
        if (!cur) this.menu.list.selectedIndex = -1;
        this.txtName.textColor = cur?.isOnline ? Ink.good : Ink.quiet;
        this.imgBG.width = this.txtName.textWidth + 50;
        this.showLines(
            cur
                ? ChatProxy.instance.handles[ChatChannel.FRIENDS].list.filter(line => (line.isSelf ? line.param : line.uid) === cur.uid)
                : [],
        );
    }
}
