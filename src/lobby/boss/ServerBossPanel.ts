import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SerBossProxy } from "../../model/boss/SerBossProxy";
import { RewardUtils } from "../../model/good/RewardUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { ask } from "../../net/ask";
import { Boss_Battle_Start_Req } from "../../net/req/rank/Boss_Battle_Start_Req";
import { RankProxy } from "../../net/req/rank/RankProxy";
import { RankRewardPanel } from "../../social/rank/RankRewardPanel";
import { EffectManager } from "../../ui/effects/EffectManager";
import { TipID } from "../../ui/tips/TipID";
import { TipManager } from "../../ui/tips/TipManager";
import { ServerBossUI } from "./ServerBossUI";

const BATTLE = 5;
const RANK_REWARDS = 200;
const FIGHTS = 43;
const CHEST = 52;

/** The boss of the server: how he is, who hurt him most, and the way to him. */
export class ServerBossPanel extends BasePanel {
    private _ui!: ServerBossUI;
    private readonly start = new Boss_Battle_Start_Req();
    private ranks: RankRewardPanel | null = null;

    override layout(): void {
        super.layout();
        this._ui = new ServerBossUI();
        this.add(this._ui, Layers.frameLayer);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType }: PanelEvent): void {
        switch (nameType) {
            case "btnClose":
                void SceneManager.instance.create(SceneID.HOME);
                break;
            case "btnEnter":
                void this.attack();
                break;
            case "btnRankReward":
                this.ranks ??= new RankRewardPanel();
                this.ranks.initilize(RankProxy.instance.getList(RANK_REWARDS));
                break;
            case "btnKillReward":
                TipManager.instance.show(TipID.PAPER, `${Lang.load(682)}<br>${RewardUtils.concatName(this.rewards)}`);
                break;
            case "btnBox":
                this.openBox();
        }
    }

    private get rewards(): RewardVO[] {
        return SerBossProxy.instance.curInfo.rewardArr;
    }

    private async attack(): Promise<void> {
        const { curHP, isLockTime } = SerBossProxy.instance;
        const refusal = curHP.v <= 0 ? 658 : isLockTime ? 657 : MarkProxy.instance.isFinish(FIGHTS) ? 656 : 0;
        if (refusal) {
            EffectManager.addPopLang(refusal);
            return;
        }
        const answer = await ask(this.start);
        if (!answer) return;
        if (answer[0] >= 1) this.showDead();
        else await SceneManager.instance.createBattle(BATTLE, null, true);
    }

    /** Others were quicker. */
    private showDead(): void {
        SerBossProxy.instance.curHP.setv(0);
        this._ui.refreshLeft();
        this._ui.refreshRight();
        EffectManager.addPopLang(658);
    }

    private openBox(): void {
        if (MarkProxy.instance.isFinish(CHEST)) return;
        if (SerBossProxy.instance.curHP.v > 0) {
            EffectManager.addPopLang(812);
            return;
        }
        RewardUtils.addMulti(this.rewards, true);
        MarkProxy.instance.addValue(CHEST);
        this._ui.refreshLeft();
    }

    override destroy(): void {
        this.start.destroy();
        this.ranks?.destroy();
        super.destroy();
    }
}
