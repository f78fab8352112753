/*
 * Runs the duel lobby: taps on the view become windows, questions or purchases, and afterwards the
 * part of the view concerned is redrawn. The rivals come from DuelProxy through asynchronous
 * calls, and busy is set while one is under way. The clock event, the polling in update and the
 * purchase of new rivals all lead to fetchRivals, and each tests busy first so that requests do
 * not overlap. The windows for teams and chests get this panel and call back into it.
 */
import { DefineData } from "../../config/DefineData";
import { RankReward } from "../../config/ids/Board";
import { Countdown } from "../../config/ids/Countdown";
import { Counter } from "../../config/ids/Counter";
import { Lang } from "../../config/Lang";
import type { GameEvent } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { ScenePanel } from "../../core/panel/ScenePanel";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { Ink } from "../../engine/inks";
import { WindowSet } from "../../home/WindowSet";
import { DuelProxy } from "../../model/duel/DuelProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { RankProxy } from "../../net/req/rank/RankProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { DuelText } from "./DuelText";
import { DuelUI } from "./DuelUI";
import { flash } from "./flash";

/** The day's rivals, the lord's teams and what a day of duels brings. */
export class DuelPanel extends ScenePanel<DuelUI> implements IRender {
    protected override readonly view = DuelUI;
    protected override readonly daily = true;
    private readonly windows = new WindowSet();
    /** New rivals are being requested. */
    private busy = false;

    override layout(): void {
        super.layout();
        this._ui.label = "DuelUI";
        // The view is passed as the context because showTop reads its own labels through this.
        this.listen(EventName.REFRESH_ASSET, this._ui.showTop, this._ui);
        this.listen(EventName.REFRESH_TIME, this.handleTime);
        this.animate("always");
    }

    protected override async enterDay(): Promise<boolean> {
        // Loading the day also deals with the rivals, so update must not start a request of its
        // own in the meantime.
        this.busy = true;
        const entered = await DuelProxy.instance.enter(true);
        this.busy = false;
        return entered;
    }

    override show(): void {
        super.show();
        this._ui.initilize();
        this.busy = false;
    }

    update(): void {
        this._ui.showTime();
        // Outdated rivals are noticed here even without a clock event. Without the busy test, each
        // further call during a pending request would start another one.
        if (DuelProxy.instance.isOutdated && !this.busy) void this.fetchRivals();
    }

    /** Called by the window of the chests. */
    showBox(): void {
        this._ui.showBox();
    }

    showTeam(): void {
        this._ui.showTeam();
    }

    override onPanel({ nameType, data }: PanelEvent<DuelUI>): void {
        switch (nameType) {
            case "btnClose":
                void SceneManager.instance.create(SceneID.HOME);
                break;
            case "btnMoney":
                void this.windows.open("MallPanel");
                break;
            case "btnAdd":
                this.askEntries();
                break;
            case "btnTime":
                this.askRivals();
                break;
            case "btnReward":
                void this.windows.open("RankRewardPanel", [RankProxy.instance.getList(RankReward.DUEL)]);
                break;
            case "btnShop":
                void this.windows.open("DuelShopPanel");
                break;
            case "btnBox":
                // The panel itself goes along so that the window can call showBox, just as the
                // team window below calls showTeam.
                void this.windows.open("DuelBoxPanel", null, [this]);
                break;
            case "btnTeam":
                void this.windows.open("DuelTeamPanel", null, [this]);
                break;
            case "selectRival":
                // Here data is the rival that DuelUI sent with the event. The hours are checked
                // before the window opens and again in it, since the arena may close in between.
                if (this.checkOpen()) void this.windows.open("DuelEnterPanel", [data]);
        }
    }

    /** False while the arena is closed, after a message. */
    private checkOpen(): boolean {
        if (!DuelProxy.instance.isLockTime) return true;
        EffectManager.addPopLang(DuelText.HOURS);
        return false;
    }

    private askEntries(): void {
        if (!this.checkOpen()) return;
        // More fights are sold only once the tries are used up; with one try left the player just
        // gets a message.
        if (!MarkProxy.instance.row(Counter.DUEL_ENTRIES).isFinish) EffectManager.addPopLang(DuelText.ATTEMPTS_REMAIN);
        else
            PromptFrame.instance.create(
                Lang.load(DuelText.ASK_BUY_FIGHTS, Ink.accent, DuelProxy.instance.entryPrice),
                this.buyEntries,
                this,
            );
    }

    private buyEntries(): void {
        // The hours are checked a second time because the question may have been left open until
        // the arena closed. A purchase that fails ends here too, without redrawing or flashing.
        if (!this.checkOpen() || !DuelProxy.instance.buyEntries()) return;
        this._ui.showRight();
        flash();
    }

    private askRivals(): void {
        // A running request makes the tap do nothing at all, whereas closed hours produce a
        // message.
        if (this.busy || !this.checkOpen()) return;
        if (!DuelProxy.instance.list.length) EffectManager.addPopLang(DuelText.NO_RIVAL);
        else
            PromptFrame.instance.create(
                Lang.load(DuelText.ASK_NEW_RIVALS, Ink.accent, DefineData.DUEL_RESET_RIVAL_NEED.v),
                this.buyRivals,
                this,
            );
    }

    private buyRivals(): void {
        // The purchase comes last in the chain, so nothing is bought while a request is running or
        // the arena is closed. Only a successful purchase leads to the request.
        if (!this.busy && this.checkOpen() && DuelProxy.instance.buyRivals()) void this.fetchRivals();
    }

    private handleTime({ data }: GameEvent<number>): void {
        // The event carries the id of the countdown concerned, and other countdowns are ignored.
        if (data === Countdown.DUEL_RIVALS && !this.busy) void this.fetchRivals();
    }

    private async fetchRivals(): Promise<void> {
        this.busy = true;
        const dealt = await DuelProxy.instance.checkRival();
        // Cleared before the test below, so that leaving early does not keep later requests
        // blocked.
        this.busy = false;
        // The lobby may have been left during the wait, and then its view must not be touched.
        if (!this._active) return;
        this._ui.showRival();
        // The list is redrawn in either case, but the flash is kept for newly dealt rivals during
        // opening hours.
        if (dealt && !DuelProxy.instance.isLockTime) flash();
    }

    override destroy(): void {
        this.windows.destroy();
        super.destroy();
    }
}
