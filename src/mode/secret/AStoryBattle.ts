import { ConstRole } from "../../battle/ConstRole";
import { ManaManager } from "../../battle/manager/ManaManager";
import { BattleBossPanel } from "../../battle/screen/BattleBossPanel";
import { WinRewardPanel } from "../../battle/screen/WinRewardPanel";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import type { RewardVO } from "../../model/good/RewardVO";
import { AModeBattle } from "../AModeBattle";

/** A battle in a story: it is fought to its end, and its boss's health can be seen. */
export abstract class AStoryBattle<Data = unknown> extends AModeBattle<Data> {
    protected readonly _bar = new BattleBossPanel();

    protected prepare(title: string): void {
        this.useStandard();
        ManaManager.instance.setFull(ConstRole.CAMP_ENEMY);
        this.showTitle(title, false);
    }

    protected showReward(rewards: readonly RewardVO[]): void {
        const panel = new WinRewardPanel(this.handleQuit, this);
        this._win = panel;
        panel.initilize(rewards);
    }

    override handleQuit(): void {
        void SceneManager.instance.create(SceneID.HOME, null, true);
    }

    override destroy(): void {
        super.destroy();
        this._bar.destroy();
    }
}
