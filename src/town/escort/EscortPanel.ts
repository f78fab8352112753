/*
 * Shows the board of escorts and decides what a tap on it leads to. A tapped escort ends in a
 * message, in nothing, in the send-off panel or in the move panel, depending on its state; both
 * sub-panels are built at first use and kept for later taps. A redraw of the board passes its
 * checks, changes the model, waits for the save and only then draws the new view. The send-off
 * panel gets this page as its owner and reaches the counters and the board through it.
 */
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { Ink } from "../../engine/inks";
import { EscortProxy } from "../../model/town/EscortProxy";
import type { EscortVO } from "../../model/town/EscortVO";
import { redrawEscorts } from "../../model/town/escort";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ANpcPage } from "../street/ANpcPage";
import { EscortMovePanel } from "./EscortMovePanel";
import { EscortReadyPanel } from "./EscortReadyPanel";
import { EscortText } from "./EscortText";
import { EscortUI } from "./EscortUI";

/** The escort office, where vassals are sent on timed transports. */
export class EscortPanel extends ANpcPage<EscortUI> implements IRender {
    protected override readonly view = EscortUI;
    protected override readonly daily = true;
    private ready: EscortReadyPanel | null = null;
    private move: EscortMovePanel | null = null;

    /**
     * Public because EscortReadyPanel reads the run counter and redraws the board through it.
     */
    override get UI(): EscortUI {
        return this._ui;
    }

    override layout(): void {
        super.layout();
        this.animate("always");
    }

    override show(): void {
        super.show();
        this._ui.refresh();
    }

    update(): void {
        if (this.isOpen) this._ui.update();
    }

    override onPanel({ nameType, data }: PanelEvent<EscortUI, EscortVO>): void {
        if (nameType === "selectItem") this.selectItem(data);
        else if (nameType === "btnRefresh") void this.handleRefresh();
    }

    /**
     * The order of the tests counts: a closed place is refused before its status is looked at, and
     * an escort with hasGet set is passed over without a message. A status of 0 or less leads to
     * the send-off, anything above 0 to the move panel.
     */
    selectItem(escort: EscortVO): void {
        if (!escort.isOpen) EffectManager.addPopLang(EscortText.PLACE_CLOSED);
        else if (escort.hasGet) return;
        else if (escort.status.v <= 0) {
            this.ready ??= new EscortReadyPanel(this);
            this.ready.initilize(escort);
        } else {
            this.move ??= new EscortMovePanel();
            this.move.initilize(escort);
        }
    }

    /**
     * One open place with a status other than 1 is enough. Closed places don't count, so two open
     * places at status 1 beside a closed one at 0 give false, as does an empty list.
     */
    get canRefresh(): boolean {
        return EscortProxy.instance.list.some(({ isOpen, status }) => isOpen && status.v !== 1);
    }

    /** Saves before showing the new board, so that reloading the page cannot change it. */
    async handleRefresh(): Promise<void> {
        const { mark0, mark1 } = this._ui;
        // The first reason that holds is the one shown. Without runs left a redraw is refused even
        // if redraws remain.
        const refusal = !this.canRefresh
            ? EscortText.ALL_AWAY
            : mark0.isFinish
              ? EscortText.NO_RUNS_LEFT
              : mark1.isFinish
                ? EscortText.NO_CHANGES_LEFT
                : null;
        if (refusal) {
            EffectManager.addPopLang(refusal);
            return;
        }
        if (!redrawEscorts()) return;
        await StoreProxy.instance.saveAwait();
        // The page may have gone during the wait, so the view is touched only while it is active;
        // the redrawn board stays in the model either way.
        if (!this._active) return;
        this._ui.refresh();
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
    }

    override destroy(): void {
        super.destroy();
        this.ready?.destroy();
        this.move?.destroy();
    }
}
