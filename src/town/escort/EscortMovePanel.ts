import { DefineData } from "../../config/DefineData";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import { GoodUtils } from "../../model/good/GoodUtils";
import { RewardUtils } from "../../model/good/RewardUtils";
import type { EscortVO } from "../../model/town/EscortVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { EscortMoveUI } from "./EscortMoveUI";
import { EscortText } from "./EscortText";

/** A transport on its way: what has happened, how much is left, and the reward at its end. */
export class EscortMovePanel extends TweenPanel<EscortMoveUI> implements IRender {
    protected override readonly view = EscortMoveUI;

    constructor() {
        super(true, 1);
    }

    initilize(escort: EscortVO): void {
        this.show();
        this._ui.initilize(escort);
    }

    override layout(): void {
        super.layout();
        this.animate(true);
    }

    update(): void {
        if (this.isOpen) this._ui.update();
    }

    override onPanel({ nameType }: PanelEvent<EscortMoveUI>): void {
        if (nameType === "btnStop") PromptFrame.instance.create(Lang.load(EscortText.ASK_CALL_BACK), this.confirmStop, this);
        else if (nameType === "btnSpeed") this.handleSpeed();
        else if (nameType === "btnGet") void this.handleGet();
    }

    private handleSpeed(): void {
        PromptFrame.instance.create(Lang.load(EscortText.ASK_HURRY, Ink.accent, this.speedPrice), this.confirmSpeed, this);
    }

    /** It may have arrived while the question was asked. */
    private confirmSpeed(): void {
        const { vo } = this._ui;
        if (!vo.isMoving || !GoodUtils.checkUse(Good.INGOT, this.speedPrice)) return;
        vo.time.setv(vo.baseInfo.needTime);
        this._ui.update();
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
    }

    private get speedPrice(): number {
        return DefineData.ESCORT_SPEEDUP_NEED[this._ui.vo.baseInfo.level].v;
    }

    private confirmStop(): void {
        const { vo } = this._ui;
        if (!vo.isMoving) return;
        vo.reset();
        this.setVisible(false);
        SoundManager.audio.play("AUDIO_CANCEL");
    }

    /** What was lost on the road is missing from everything. */
    private async handleGet(): Promise<void> {
        const { vo } = this._ui;
        if (!vo.isArrive || vo.hasGet) return;
        const kept = Math.ceil(100 - vo.reducePer);
        vo.status.setv(2);
        vo.time.setv(0);
        vo.teamArr = [];
        vo.affair = [];
        const rewards = vo.baseInfo.dropInfo.countReward();
        for (const reward of rewards) reward.amount = Math.max(1, Math.ceil((reward.amount * kept) / 100));
        this.setVisible(false);
        RewardUtils.addMulti(rewards, false);
        await StoreProxy.instance.saveAwait();
        if (!this._active) return;
        RewardGetFrame.instance.create(rewards);
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }
}
