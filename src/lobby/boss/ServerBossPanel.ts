/*
 * Shows the server's boss and leads into the fight against him. enterDay brings SerBossProxy up to
 * date, show fills the view, and update keeps the entrance current. Taps reach onPanel, where
 * attacking and opening the chest first test the boss's health and the player's counters. Health
 * is kept in the proxy, so a change is written there before the view is redrawn.
 */
import { RankReward } from "../../config/ids/Board";
import { Counter } from "../../config/ids/Counter";
import { Lang } from "../../config/Lang";
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { ScenePanel } from "../../core/panel/ScenePanel";
import { Location } from "../../core/scene/Location";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SerBossProxy } from "../../model/boss/SerBossProxy";
import { RewardUtils } from "../../model/good/RewardUtils";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { ask } from "../../net/ask";
import { Boss_Battle_Start_Req } from "../../net/req/rank/Boss_Battle_Start_Req";
import { RankProxy } from "../../net/req/rank/RankProxy";
import { RankRewardPanel } from "../../social/rank/RankRewardPanel";
import { EffectManager } from "../../ui/effects/EffectManager";
import { TipID } from "../../ui/tips/TipID";
import { TipManager } from "../../ui/tips/TipManager";
import { BossText } from "./BossText";
import { ServerBossUI } from "./ServerBossUI";

/** The boss of the server: how he is, who hurt him most, and the way to him. */
export class ServerBossPanel extends ScenePanel<ServerBossUI> implements IRender {
    protected override readonly view = ServerBossUI;
    protected override readonly daily = true;
    private readonly start = new Boss_Battle_Start_Req();
    private ranks: RankRewardPanel | null = null;

    override layout(): void {
        super.layout();
        this.animate("always");
    }

    /** Each day has its own boss. */
    protected override enterDay(): Promise<boolean> {
        return SerBossProxy.instance.enter();
    }

    /**
     * Called again and again through the animation set up in layout, so the entrance can change
     * while the screen stays open.
     */
    update(): void {
        this._ui.refreshEnter();
    }

    override show(): void {
        super.show();
        this._ui.initilize();
        // Prepares the battle as soon as the boss is shown, ahead of createBattle in attack().
        SceneManager.instance.prepareBattle(Location.BOSS);
    }

    override onPanel({ nameType }: PanelEvent<ServerBossUI>): void {
        switch (nameType) {
            case "btnClose":
                void SceneManager.instance.create(SceneID.HOME);
                break;
            case "btnEnter":
                void this.attack();
                break;
            case "btnRankReward":
                // Created on the first tap and kept, which is why destroy() has to allow for null.
                this.ranks ??= new RankRewardPanel();
                this.ranks.initilize(RankProxy.instance.getList(RankReward.BOSS));
                break;
            case "btnKillReward":
                TipManager.instance.show(
                    TipID.PAPER,
                    `${Lang.load(BossText.KILL_REWARD)}<br>${RewardUtils.concatName(SerBossProxy.instance.curInfo.rewardArr)}`,
                );
                break;
            case "btnBox":
                this.openBox();
        }
    }

    private async attack(): Promise<void> {
        const { curHP, isLockTime } = SerBossProxy.instance;
        // The first reason that applies is the one shown: a dead boss comes before the closed
        // hours, and those before used-up fights. A player with no fights left who taps after the
        // kill reads that the boss is defeated.
        const refusal =
            curHP.v <= 0
                ? BossText.DEFEATED
                : isLockTime
                  ? BossText.HOURS
                  : MarkProxy.instance.isFinish(Counter.BOSS_FIGHTS)
                    ? BossText.NO_FIGHTS_LEFT
                    : null;
        if (refusal) {
            EffectManager.addPopLang(refusal);
            return;
        }
        // The checks above use what the client knows, and the server has the last word. Without an
        // answer nothing happens; a first value of 1 or more means the boss is dead, and a lower
        // one opens the battle.
        const answer = await ask(this.start);
        if (!answer) return;
        if (answer[0] >= 1) this.showDead();
        else await SceneManager.instance.createBattle(Location.BOSS, null, true);
    }

    /** Other players have killed the boss meanwhile. */
    private showDead(): void {
        // Set before the redraw, and it also makes the next tap on the entrance end in the refusal
        // above without a request.
        SerBossProxy.instance.curHP.setv(0);
        this._ui.refreshLeft();
        this._ui.refreshRight();
        EffectManager.addPopLang(BossText.DEFEATED);
    }

    private openBox(): void {
        // A chest that was already opened is passed over silently, while a living boss is
        // explained to the player. The left side is redrawn only if openChest succeeds.
        if (MarkProxy.instance.isFinish(Counter.BOSS_CHEST)) return;
        if (SerBossProxy.instance.curHP.v > 0) {
            EffectManager.addPopLang(BossText.STILL_STANDS);
            return;
        }
        if (SerBossProxy.instance.openChest()) this._ui.refreshLeft();
    }

    override destroy(): void {
        this.start.destroy();
        this.ranks?.destroy();
        super.destroy();
    }
}
