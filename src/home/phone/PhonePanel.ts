/*
 * Runs the phone's home screen and opens the apps from it. A tap on a slot arrives as a selectItem
 * event and leads to showModule, which finds or builds the child panel for the app's id and shows
 * it. Built panels stay in a map for the next opening until destroy releases them. Apart from
 * that, the panel passes the time and changes of the red dots on to its view.
 */
import { App } from "../../config/ids/App";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { WindowPanel } from "../../core/panel/WindowPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { SheepProxy } from "../../model/boss/SheepProxy";
import type { PhoneVO } from "../../model/phone/PhoneVO";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { PhoneCallPanel } from "./PhoneCallPanel";
import type { PhoneChildPanel } from "./PhoneChildPanel";
import { PhoneEmailPanel } from "./PhoneEmailPanel";
import { PhoneEnemyPanel } from "./PhoneEnemyPanel";
import { PhoneExchangePanel } from "./PhoneExchangePanel";
import type { PhoneItem } from "./PhoneItem";
import { PhoneSevenPanel } from "./PhoneSevenPanel";
import { PhoneSignPanel } from "./PhoneSignPanel";
import { PhoneUI } from "./PhoneUI";
import { PhoneWikiPanel } from "./PhoneWikiPanel";

/** The apps by the ids of their rows. */
const APPS: Record<number, new () => PhoneChildPanel> = {
    [App.GIFT_CODES]: PhoneExchangePanel,
    [App.SIGN]: PhoneSignPanel,
    [App.SEVEN_DAYS]: PhoneSevenPanel,
    [App.MAIL]: PhoneEmailPanel,
    [App.DIAL]: PhoneCallPanel,
    [App.GOODS]: PhoneWikiPanel,
    [App.ENEMIES]: PhoneEnemyPanel,
};

/** The lord's phone, which has come along from another age. */
export class PhonePanel extends WindowPanel<PhoneUI> implements IRender {
    protected override readonly view = PhoneUI;
    /** The app opened last. */
    curObj: PhoneVO | null = null;
    private cur: PhoneChildPanel | null = null;
    /**
     * Child panels by app id. Closing the phone leaves them here, so an app opened again keeps its
     * panel object.
     */
    private readonly apps = new Map<number, PhoneChildPanel>();

    constructor() {
        super(true, 1, "UI_SCREEN_BG1_jpg");
        this.open_frame_hide = true;
        this.sound_show = "AUDIO_PHONE_ON";
        this.sound_close = "AUDIO_PHONE_OFF";
    }

    override get UI(): PhoneUI {
        return this._ui;
    }

    override layout(): void {
        super.layout();
        this.animate("always");
        // The dots are read again on a new day as well as on a direct request, since the date can
        // change what an app has to offer.
        for (const change of [EventName.REFRESH_RED_DOT, EventName.NEW_DAY]) this.listen(change, this.refreshDot);
    }

    update(): void {
        // A closed phone skips the clock text.
        if (this.isOpen) this._ui.showTime(TimeProxy.instance.record);
    }

    override onPanel({ nameType, data }: PanelEvent<PhoneUI, PhoneItem>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "selectItem") this.showModule(data);
    }

    /**
     * Opens the app of the given slot. The slot's position matters too, as the child panel is told
     * where it was born.
     */
    showModule(icon: PhoneItem): void {
        // Cleared first, so that an id without a panel does not leave the former app's panel as
        // the current one.
        this.cur = null;
        this.curObj = icon.data;
        // An empty slot has no data and falls back to id 0.
        const id = icon.data?.baseInfo.id ?? 0;
        // This app leads to a scene instead of a panel; the result is not awaited.
        if (id === App.SHEEP) void SheepProxy.instance.gotoScene();
        const type = APPS[id];
        // Ids without an entry in APPS end here, with cur still null.
        if (!type) return;
        this.cur = this.apps.get(id) ?? new type();
        this.apps.set(id, this.cur);
        this.cur.parent = this;
        // Slot positions are those of PhoneUI: the second slot at (193, 60) gives a starting point
        // of (193, 110).
        this.cur.bornP = { x: icon.x, y: icon.y + 50 };
        this.cur.show();
    }

    refreshDot(): void {
        this._ui.refreshTip();
    }

    override close(): void {
        SoundManager.audio.stopAll();
        // The open app is hidden along with the phone but not destroyed; cur may be null when none
        // was opened.
        this.cur?.setVisible(false);
        super.close();
    }

    override destroy(): void {
        // The cached panels belong to this one, so they are destroyed here, including those not on
        // show at the moment.
        for (const app of this.apps.values()) app.destroy();
        this.apps.clear();
        super.destroy();
    }
}
