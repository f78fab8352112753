import { Dungeon } from "../../config/ids/Dungeon";
import { DailyGoal, TaskGoal, UnionGoal } from "../../config/ids/Progress";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Location } from "../../core/scene/Location";
import { SceneManager } from "../../core/scene/SceneManager";
import { Ink } from "../../engine/inks";
import type { DJT_FubenVO } from "../../model/fuben/DJT_FubenVO";
import type { DJT_Hero_VO } from "../../model/fuben/DJT_Hero_VO";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { RewardUtils } from "../../model/good/RewardUtils";
import { RewardVO } from "../../model/good/RewardVO";
import { DailyProxy } from "../../model/task/DailyProxy";
import { TaskProxy } from "../../model/task/TaskProxy";
import { WantedProxy } from "../../model/town/WantedProxy";
import { UnionTaskProxy } from "../../model/union/UnionTaskProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { canPay, pay } from "./checkEntry";
import { DjtEnterUI } from "./DjtEnterUI";
import { FubenText } from "./FubenText";

/** The trial on the stage: today's three challengers. */
export class DjtEnterPanel extends TweenPanel<DjtEnterUI> {
    protected override readonly view = DjtEnterUI;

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
        if (hero.status.v <= 0) void SceneManager.instance.enterBattle(Location.DJT, hero, () => countChallenges(1));
    }

    private handleRefresh(): void {
        const { leftResetNum, cur_reset, baseInfo } = this.vo;
        const price = baseInfo.getArg(1);
        if (leftResetNum <= 0) return;
        if (cur_reset.v <= 0) void this.refreshList(0);
        else if (canPay(price))
            PromptFrame.instance.create(Lang.load(FubenText.ASK_NEW_CHALLENGERS, Ink.accent, price), () => void this.refreshList(price));
    }

    private async refreshList(price: number): Promise<void> {
        pay(price);
        this.vo.cur_reset.add(1);
        this.vo.refreshList();
        await StoreProxy.instance.saveAwait();
        this._ui.refresh();
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
    }

    /** Beats all who are left at a stroke. */
    private async handleSweep(): Promise<void> {
        const { freeList } = this.vo;
        if (!FubenProxy.instance.is_jdt_sd_open) {
            EffectManager.addPopText("主公达到80级方可一键挑战！");
            return;
        }
        if (!freeList.length) {
            EffectManager.addPopText("没有可挑战的武将！");
            return;
        }
        countChallenges(freeList.length);
        const rewards = WantedProxy.instance.checkDJT(freeList.length);
        for (const { status, baseInfo } of freeList) {
            status.setv(1);
            rewards.push(new RewardVO(row("hero", baseInfo.roleID).token.id, baseInfo.randNum));
        }
        RewardUtils.addMulti(rewards, false);
        await StoreProxy.instance.saveAwait();
        RewardGetFrame.instance.create(rewards);
        this._ui.refresh();
    }
}

function countChallenges(amount: number): void {
    DailyProxy.instance.addProcss(DailyGoal.HERO_TRIAL, amount);
    TaskProxy.instance.setFinish(TaskGoal.HERO_TRIAL);
    UnionTaskProxy.instance.addProcess(UnionGoal.HERO_TRIAL, amount);
}
