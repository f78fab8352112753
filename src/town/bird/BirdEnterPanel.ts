import { ConfigGame } from "../../config/ConfigGame";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { BirdBattleEnemyVO } from "../../model/bird/BirdBattleEnemyVO";
import { BirdBattlePlayerVO } from "../../model/bird/BirdBattlePlayerVO";
import { BirdProxy } from "../../model/bird/BirdProxy";
import type { BirdVO } from "../../model/bird/BirdVO";
import { RewardUtils } from "../../model/good/RewardUtils";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { DailyProxy } from "../../model/task/DailyProxy";
import { HonorProxy } from "../../model/task/HonorProxy";
import { SevenProxy } from "../../model/task/SevenProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { NpcFuncPanel } from "../street/NpcFuncPanel";
import { Bird_Battle_Handler } from "./Bird_Battle_Handler";
import { BirdChoosePanel } from "./BirdChoosePanel";
import { BirdComparePanel } from "./BirdComparePanel";
import { BirdEnterUI } from "./BirdEnterUI";

const FIGHTS = 2;
const WINS = 21;
const PRIZE = 96;

/** Sends a bird against the wild one, a few times a day. */
export class BirdEnterPanel extends BasePanel {
    private _ui!: BirdEnterUI;
    private readonly choose = new BirdChoosePanel(this.setBird, this);
    private readonly compare = new BirdComparePanel();
    private readonly battle = new Bird_Battle_Handler(this.setResult, this);

    constructor(private readonly house: BasePanel) {
        super(false);
    }

    override layout(): void {
        super.layout();
        this._ui = new BirdEnterUI();
        this.add(this._ui, this.house.UI!, 25, 66);
    }

    override show(): void {
        super.show();
        this._ui.refresh();
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnChoose") this.choose.initilize(BirdProxy.instance.sortList);
        else if (nameType === "btnEnter") this.checkFight();
        else this.compare.initilize(this._ui.friendVO?.paperStr ?? "", BirdProxy.instance.enemyVO.paperStr);
    }

    private setBird(bird: BirdVO): void {
        this._ui.friendVO = bird;
        this._ui.refresh();
    }

    private checkFight(): void {
        const bird = this._ui.friendVO;
        if (MarkProxy.instance.isFinish(FIGHTS)) EffectManager.addPopLang(137);
        else if (!bird) EffectManager.addPopLang(211);
        else if (bird.hpPer <= 0.5) PromptFrame.instance.create(Lang.load(210), () => this.fight(bird));
        else void this.fight(bird);
    }

    /** Who leaves the game during the fight has lost it. */
    private async fight(bird: BirdVO): Promise<void> {
        MarkProxy.instance.addValue(FIGHTS);
        const own = new BirdBattlePlayerVO(bird);
        bird.curHP.setv(0);
        await StoreProxy.instance.saveAwait();
        NpcFuncPanel.UI.hide();
        this.battle.start(own, new BirdBattleEnemyVO(BirdProxy.instance.enemyVO));
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    private async setResult(won: boolean, hp: number): Promise<void> {
        const winner = won ? this._ui.friendVO! : BirdProxy.instance.enemyVO;
        winner.curHP.setv(hp);
        DailyProxy.instance.addProcss(12);
        HonorProxy.instance.addProcess(won ? 305 : 404);
        if (!won) {
            ConfirmFrame.instance.create(Lang.load(209), this.endBattle, this, false, "AUDIO_FAIL");
            return;
        }
        MarkProxy.instance.addValue(WINS);
        BirdProxy.instance.resetEnemy();
        const rewards = ConfigGame.instance.getDrop(PRIZE)!.countReward();
        RewardUtils.addMulti(rewards, false);
        SevenProxy.instance.addProcess(9);
        await StoreProxy.instance.saveAwait();
        const finish = (): void => {
            this.endBattle();
            RewardGetFrame.instance.create(rewards);
        };
        ConfirmFrame.instance.create(Lang.load(208), finish, null, false, "AUDIO_BIRD_CHEER");
    }

    private endBattle(): void {
        SoundManager.audio.stopAll();
        this.battle.remove();
        this._ui.refresh();
        NpcFuncPanel.UI.resume();
    }

    override destroy(): void {
        for (const part of [this.battle, this.choose, this.compare]) part.destroy();
        super.destroy();
    }
}
