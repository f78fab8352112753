/*
 * Lists the troubled towns and carries out the chosen remedy: travel to the place, sweep the
 * robbers for a price, or pay the demanded good. Each button event brings the town it belongs to.
 * Sweeping and paying both end in showChange, which redraws the list and updates the red dots, but
 * sweeping first waits for a save. Travelling changes no town and just switches the scene.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SceneParam } from "../../core/scene/SceneParam";
import { Ink } from "../../engine/inks";
import { MissionProxy } from "../../model/campaign/MissionProxy";
import { buyOffRobbers, canBuyOff, settleTrouble } from "../../model/town/govern";
import type { TownVO } from "../../model/town/TownVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { MansionChildPanel } from "./MansionChildPanel";
import { MansionText } from "./MansionText";
import type { MansionTroubleItem } from "./MansionTroubleItem";
import { MansionTroubleUI } from "./MansionTroubleUI";

/** The page of the towns in trouble. */
export class MansionTroublePanel extends MansionChildPanel<MansionTroubleUI> {
    protected override readonly view = MansionTroubleUI;

    override show(): void {
        super.show();
        this._ui.refresh();
    }

    override onPanel({ nameType, data: town }: PanelEvent<MansionTroubleUI | MansionTroubleItem, TownVO>): void {
        if (nameType === "btnRobGo") this.goto(town);
        else if (nameType === "btnRobSweep") void this.sweep(town);
        else if (nameType === "btnUse") this.pay(town);
    }

    private goto(town: TownVO): void {
        // The scene needs an area, so the town's openID is translated first and sent as the data
        // of SHOW_MODULE.
        const data = MissionProxy.instance.getAreaID(town.baseInfo.openID);
        void SceneManager.instance.create(SceneID.WORLD, { type: SceneParam.SHOW_MODULE, data });
    }

    private async sweep(town: TownVO): Promise<void> {
        // Tells the player why a grayed sweep button does nothing more.
        if (!canBuyOff()) EffectManager.addPopLang(MansionText.SWEEP_LEVEL);
        else {
            const rewards = buyOffRobbers(town);
            // No rewards means the robbers were not bought off, so nothing is saved or shown.
            if (!rewards) return;
            // The rewards appear only after the save has finished.
            await StoreProxy.instance.saveAwait();
            RewardGetFrame.instance.create(rewards);
            this.showChange();
        }
    }

    private pay(town: TownVO): void {
        // A payment that fails ends here, without effect, redraw or event.
        if (!settleTrouble(town)) return;
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
        this.showChange();
    }

    private showChange(): void {
        // After a sweep's save the page may no longer be active, so the redraw depends on it. The
        // dots concern other windows too and are updated either way.
        if (this._active) this._ui.refresh();
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }
}
