/*
 * Shows the score of a finished hunt and lets the player submit it, try again or leave. A
 * submission goes from a prompt through the request to the reward, the save and the refreshed
 * panel, while leaving is handed back to the battle. The mark held by the view decides both
 * whether a submission is turned down and whether leaving asks first.
 */
import type { ABattle } from "../../battle/ABattle";
import { Counter } from "../../config/ids/Counter";
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { CenterPanel } from "../../core/panel/CenterPanel";
import { Location } from "../../core/scene/Location";
import { SceneManager } from "../../core/scene/SceneManager";
import { snum } from "../../core/snum";
import { rewardHunt } from "../../model/boss/rewardHunt";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { ask } from "../../net/ask";
import { Sheep_Add_Score_Req } from "../../net/req/rank/Sheep_Add_Score_Req";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { ModeText } from "../ModeText";
import { SheepResultUI } from "./SheepResultUI";

/** What the hunt brought: once a day it counts for the player's region. */
export class SheepResultPanel extends CenterPanel<SheepResultUI> {
    protected override readonly view = SheepResultUI;
    protected override readonly daily = true;
    /**
     * Replaced in initilize by the battle's own score object.
     */
    private score = new snum();
    private readonly request = new Sheep_Add_Score_Req();

    constructor(private battle: Pick<ABattle, "handleQuit"> | null) {
        super();
    }

    initilize(score: snum): void {
        // Has to come before show, which writes the score into the view.
        this.score = score;
        this.show();
    }

    override show(): void {
        super.show();
        this._ui.initilize(this.score.v);
    }

    override onPanel({ nameType }: PanelEvent<SheepResultUI>): void {
        if (nameType === "btnSubmit") this.handleSubmit();
        else if (nameType === "btnRetry") void SceneManager.instance.createBattle(Location.SHEEP, null, false);
        else if (nameType === "btnQuit") this.handleQuit();
    }

    handleSubmit(): void {
        if (this._ui.markVO.isFinish) EffectManager.addPopLang(ModeText.SHEEP_SUBMITTED);
        else PromptFrame.instance.create(Lang.load(ModeText.SHEEP_ASK_SUBMIT), this.confirmSubmit, this);
    }

    async confirmSubmit(): Promise<void> {
        // If the request does not succeed, no reward is given and the panel stays as it is, so the
        // player can submit again.
        if (await ask(this.request, this.score.v, MarkProxy.instance.getValue(Counter.SHEEP_REGION))) await this.submitCallback();
    }

    async submitCallback(): Promise<void> {
        // The reward is granted before the save, so that the save includes it.
        const rewards = rewardHunt(this.score.v);
        await StoreProxy.instance.saveAwait();
        // The panel may have been closed during the save. The reward is kept in that case, but the
        // view must not be touched any more.
        if (!this._active) return;
        this._ui.refresh();
        RewardGetFrame.instance.create(rewards);
    }

    handleQuit(): void {
        // With the day's submission already made there is nothing left to lose, so the prompt is
        // skipped.
        if (this._ui.markVO.isFinish) this.confirmQuit();
        else PromptFrame.instance.create(Lang.load(ModeText.SHEEP_ASK_LEAVE), this.confirmQuit, this);
    }

    confirmQuit(): void {
        // The battle is null once the panel has been destroyed, so a late answer to the prompt
        // does nothing.
        this.battle?.handleQuit();
    }

    override destroy(): void {
        super.destroy();
        this.request.destroy();
        this.battle = null;
    }
}
