/*
 * Handles the hero trial: fighting one challenger, calling new ones, or sweeping those still free.
 * Each action checks its conditions, changes the dungeon through the trial functions, and then has
 * the view redraw from that state. Calling and sweeping wait for the save before they show a
 * result, so the player sees it only after the save has completed.
 */
import { Dungeon } from "../../config/ids/Dungeon";
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Location } from "../../core/scene/Location";
import { SceneManager } from "../../core/scene/SceneManager";
import { Ink } from "../../engine/inks";
import type { DJT_FubenVO } from "../../model/fuben/DJT_FubenVO";
import type { DJT_Hero_VO } from "../../model/fuben/DJT_Hero_VO";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { beatChallengers, callChallengers, countChallenges } from "../../model/fuben/trial";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { canPay } from "./checkEntry";
import { DjtEnterUI } from "./DjtEnterUI";
import { FubenText } from "./FubenText";

/** The hero trial: today's three challengers. */
export class DjtEnterPanel extends TweenPanel<DjtEnterUI> {
    protected override readonly view = DjtEnterUI;
    protected override readonly daily = true;

    /**
     * Looked up on each use, so no action works from a dungeon object kept from earlier.
     */
    private get vo(): DJT_FubenVO {
        return FubenProxy.instance.getVO(Dungeon.DJT);
    }

    override show(): void {
        super.show();
        this._ui.refresh();
    }

    override onPanel({ nameType, data }: PanelEvent<DjtEnterUI, DJT_Hero_VO>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "selectItem") this.selectItem(data);
        else if (nameType === "btnRefresh") this.handleRefresh();
        else if (nameType === "btnSD") void this.handleSweep();
    }

    selectItem(hero: DJT_Hero_VO): void {
        // A challenger with a status above 0 can't be fought again. The count is handed over as a
        // callback rather than raised here, leaving it to `enterBattle` when the challenge counts.
        if (hero.status.v <= 0) void SceneManager.instance.enterBattle(Location.DJT, hero, () => countChallenges(1));
    }

    private handleRefresh(): void {
        const { leftResetNum, resetPrice } = this.vo;
        if (leftResetNum <= 0) return;
        // A price of 0 calls new challengers at once. Any other price must first pass `canPay` and
        // then be confirmed in the prompt; until then the list stays as it is.
        if (!resetPrice) void this.refreshList();
        else if (canPay(resetPrice))
            PromptFrame.instance.create(Lang.load(FubenText.ASK_NEW_CHALLENGERS, Ink.accent, resetPrice), () => void this.refreshList());
    }

    private async refreshList(): Promise<void> {
        // A false result means no new challengers came, so there is nothing to save or redraw.
        if (!callChallengers(this.vo)) return;
        // If the save rejects, the lines below don't run: the old cards stay on screen and there
        // is no flash.
        await StoreProxy.instance.saveAwait();
        this._ui.refresh();
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
    }

    private async handleSweep(): Promise<void> {
        // The view only grays the button, so the tap still has to be checked here and explained to
        // the player.
        if (!FubenProxy.instance.is_jdt_sd_open) {
            EffectManager.addPopLang(FubenText.SWEEP_LEVEL);
            return;
        }
        if (!this.vo.freeList.length) {
            EffectManager.addPopLang(FubenText.NO_CHALLENGER);
            return;
        }
        // The challengers are beaten in the data first and the rewards kept, because the free list
        // can't give them again after the save.
        const rewards = beatChallengers(this.vo);
        await StoreProxy.instance.saveAwait();
        RewardGetFrame.instance.create(rewards);
        this._ui.refresh();
    }
}
