import type { ABattle } from "../../battle/ABattle";
import { ConfigGame } from "../../config/ConfigGame";
import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { SceneManager } from "../../core/scene/SceneManager";
import { snum } from "../../core/snum";
import { SheepProxy } from "../../model/boss/SheepProxy";
import { RewardUtils } from "../../model/good/RewardUtils";
import { RewardVO } from "../../model/good/RewardVO";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { ask } from "../../net/ask";
import { Sheep_Add_Score_Req } from "../../net/req/rank/Sheep_Add_Score_Req";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { SheepResultUI } from "./SheepResultUI";

const REGION = 34;
const SCORE = 35;
const PREMIUM = 1001;
const MOST = 300;
const DROP = 8;

/** What the hunt brought: once a day it counts for the player's region. */
export class SheepResultPanel extends BasePanel {
    private _ui!: SheepResultUI;
    private score = new snum();
    private reward = 0;
    private readonly request = new Sheep_Add_Score_Req();

    constructor(private battle: Pick<ABattle, "handleQuit"> | null) {
        super();
    }

    initilize(score: snum): void {
        this.score = score;
        this.reward = Math.min(MOST, score.v);
        this.show();
        this._ui.initilize(score.v);
    }

    override layout(): void {
        super.layout();
        this._ui = new SheepResultUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnSubmit") this.handleSubmit();
        else if (nameType === "btnRetry") void SceneManager.instance.createBattle(201, null, false);
        else if (nameType === "btnQuit") this.handleQuit();
    }

    handleSubmit(): void {
        if (this._ui.markVO.isFinish) EffectManager.addPopLang(519);
        else PromptFrame.instance.create(Lang.load(518), this.confirmSubmit, this);
    }

    async confirmSubmit(): Promise<void> {
        if (await ask(this.request, this.score.v, MarkProxy.instance.getValue(REGION))) await this.submitCallback();
    }

    async submitCallback(): Promise<void> {
        this._ui.markVO.add();
        MarkProxy.instance.getVO(SCORE)!.cur.setv(this.score.v);
        const rewards = ConfigGame.instance.getDrop(DROP)!.countReward();
        if (this.reward > 0) rewards.push(new RewardVO(PREMIUM, this.reward));
        RewardUtils.addMulti(rewards, false);
        SheepProxy.instance.rankList = null;
        await StoreProxy.instance.saveAwait();
        if (!this._active) return;
        this._ui.refresh();
        RewardGetFrame.instance.create(rewards);
    }

    handleQuit(): void {
        if (this._ui.markVO.isFinish) this.confirmQuit();
        else PromptFrame.instance.create(Lang.load(517), this.confirmQuit, this);
    }

    confirmQuit(): void {
        this.battle?.handleQuit();
    }

    override destroy(): void {
        super.destroy();
        this.request.destroy();
        this.battle = null;
    }
}
