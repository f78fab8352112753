/*
 * Draws the frame of the chat window: three tabs, the buttons and the red dots. Clicks on tabs go
 * through checkTab and then leave as a changeTab panel event, which the owning panel answers by
 * reading selectIndex. The dots for lines are switched from outside by channel number, while the
 * one for friend requests follows FriendProxy.
 */
import { TabImgCompt } from "../../core/comp/TabImgCompt";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import { ChatProxy } from "../../model/chat/ChatProxy";
import { FriendProxy } from "../../model/chat/FriendProxy";
import { UnionProxy } from "../../model/union/UnionProxy";
import { ChatChannel } from "../../net/api/ChatChannel";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ChatText } from "./ChatText";

export class ChatHallUI extends LayoutEUI {
    /**
     * These are declared without creating fields, since the constructor reads them right after
     * super(); ordinary fields could reset them to undefined at that point.
     */
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    declare readonly btnTab2: Image;
    declare readonly btnClose: Image;
    declare readonly btnApply: Image;
    declare readonly imgDotFriend: Image;
    declare readonly imgDotUnion: Image;
    declare readonly imgDotApply: Image;
    declare readonly group: Box;
    private readonly tabs: TabImgCompt;

    constructor() {
        super("CHAT_HALL_UI", true);
        const tabs = [this.btnTab0, this.btnTab1, this.btnTab2];
        this.tabs = new TabImgCompt(tabs, "BTN_LANTERN_UP_png", "BTN_LANTERN_DOWN_png", this.changeTab, this);
        // Handed over without its object, which works because checkTab does not use this.
        this.tabs.checkFunc = this.checkTab;
        this.initDisplayTouch([this.btnClose, this.btnApply]);
    }

    initilize(): void {
        this.tabs.setFirstTab(0);
        // Lines of friends may be waiting in ChatProxy when the window opens, so this dot starts
        // from that list, while the guild's starts hidden.
        this.imgDotFriend.visible = ChatProxy.instance.handles[ChatChannel.FRIENDS].list.length > 0;
        this.imgDotUnion.visible = false;
        this.refreshApply();
    }

    refreshApply(): void {
        this.imgDotApply.visible = FriendProxy.instance.hasApply;
    }

    get selectIndex(): number {
        return this.tabs.selectIndex;
    }

    showDot(tab: number): void {
        this.setDot(tab, true);
    }

    hideDot(tab: number): void {
        this.setDot(tab, false);
    }

    /**
     * Other numbers change nothing, so the panel may call hideDot() for the public tab, which has
     * no dot.
     */
    private setDot(tab: number, visible: boolean): void {
        if (tab === ChatChannel.FRIENDS) this.imgDotFriend.visible = visible;
        else if (tab === ChatChannel.UNION) this.imgDotUnion.visible = visible;
    }

    /**
     * Refuses the guild's tab to a player without a guild and tells him why; the other tabs are
     * open to everyone.
     */
    private checkTab(index: number): boolean {
        if (index !== ChatChannel.UNION || UnionProxy.instance.isJoin) return true;
        EffectManager.addPopLang(ChatText.NO_UNION);
        return false;
    }

    private changeTab(): void {
        EventManager.dispatchPanelEvent(this, "changeTab");
    }
}
