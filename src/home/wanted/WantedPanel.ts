/*
 * Turns taps on the wanted board into changes of the tasks in WantedProxy and shows the outcome. A
 * refresh goes through a price question to a redraw, which is saved before the list is built
 * again. Accepting and claiming act on the one task whose row was tapped, then have the view
 * redraw what it already holds.
 */
import { CommonText } from "../../config/CommonText";
import { DefineData } from "../../config/DefineData";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { WindowPanel } from "../../core/panel/WindowPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import { GoodUtils } from "../../model/good/GoodUtils";
import { WantedProxy } from "../../model/town/WantedProxy";
import type { WantedVO } from "../../model/town/WantedVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import type { WantedItem } from "./WantedItem";
import { WantedText } from "./WantedText";
import { WantedUI } from "./WantedUI";

/** The wanted board: what the townspeople ask for, and what they pay. */
export class WantedPanel extends WindowPanel<WantedUI> {
    protected override readonly view = WantedUI;
    protected override readonly daily = true;

    constructor() {
        super(true, 1, "UI_SCREEN_BG1_jpg");
        this.open_frame_hide = true;
        this.sound_show = "AUDIO_OPEN_WANTED";
    }

    /**
     * The two window buttons are tested first because they concern no single task and would
     * otherwise fall into the list check. A tap on a row whose task has left the list rebuilds the
     * rows and does nothing else.
     */
    override onPanel({ nameType, data: task }: PanelEvent<WantedUI | WantedItem, WantedVO>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnRefresh") this.handleRefresh();
        // A new day may have replaced the tasks meanwhile.
        else if (!WantedProxy.instance.list.includes(task)) this._ui.initilize();
        else if (nameType === "btnAccept") this.handleAccept(task);
        else if (nameType === "btnGet") this.handleGet(task);
    }

    handleRefresh(): void {
        PromptFrame.instance.create(
            Lang.load(WantedText.ASK_REFRESH, Ink.accent, DefineData.WANTED_REFRESH_COST.v),
            () => void this.confirmRefresh(),
        );
    }

    /**
     * Runs once the question is confirmed, so ingots and waiting tasks are judged at that moment
     * and not when the button was tapped.
     */
    async confirmRefresh(): Promise<void> {
        if (GoodUtils.isLack(Good.INGOT, DefineData.WANTED_REFRESH_COST.v)) EffectManager.addLackText(Good.INGOT);
        else if (!WantedProxy.instance.list.some(task => task.isWaiting)) EffectManager.addPopLang(WantedText.NOTHING_TO_REFRESH);
        else if (WantedProxy.instance.redraw()) {
            await StoreProxy.instance.saveAwait();
            // The panel may have gone inactive during the save. The new tasks stay in the proxy,
            // but the view is left alone.
            if (!this._active) return;
            this._ui.initilize();
            EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
        }
    }

    handleAccept(task: WantedVO): void {
        if (!task.accept()) {
            EffectManager.addPopLang(CommonText.TOO_FEW_VASSALS);
            return;
        }
        this.showChange();
        SoundManager.audio.play("AUDIO_CONFIRM");
    }

    handleGet(task: WantedVO): void {
        if (task.claim()) this.showChange();
    }

    /**
     * Shared end of accepting and claiming: the list is kept and its rows redrawn.
     */
    private showChange(): void {
        this._ui.refresh();
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }
}
