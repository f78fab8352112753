import { DefineData } from "../../config/DefineData";
import { Counter } from "../../config/ids/Counter";
import { Good, GoodUse } from "../../config/ids/Good";
import { Drop } from "../../config/ids/Reward";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { Ink } from "../../engine/inks";
import { GoodProxy } from "../../model/good/GoodProxy";
import { GoodUtils } from "../../model/good/GoodUtils";
import { NeedUtils } from "../../model/good/NeedUtils";
import { RewardUtils } from "../../model/good/RewardUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { DigProxy } from "../../model/town/DigProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { NpcFuncPanel } from "../street/NpcFuncPanel";
import { DigText } from "./DigText";
import { DigUI } from "./DigUI";

const PIECES = 5;

/** The treasure hunter: five pieces of a map and some patience make a chest. */
export class DigPanel extends BasePanel<DigUI> implements IRender {
    protected override readonly view = DigUI;
    private readonly timer = new FixTimer();

    constructor() {
        super(false);
    }

    protected override place(): void {
        this.add(this._ui, NpcFuncPanel.UI.groupFunc);
    }

    override layout(): void {
        super.layout();
        this.animate(true);
        this.listen(EventName.REFRESH_DIG, this.refreshDig);
    }

    override show(): void {
        super.show();
        this._ui.refresh();
    }

    update(): void {
        if (!this.isOpen) return;
        this.timer.update();
        this._ui.update();
    }

    private refreshDig(): void {
        if (this.isOpen) this.renew("AUDIO_STAR");
    }

    override onPanel({ nameType }: PanelEvent<DigUI>): void {
        if (nameType === "btnOK") this.start();
        else if (nameType === "btnSpeed") this.speedUp();
        else if (nameType === "btnOpen") void this.open();
    }

    private start(): void {
        const pieces = GoodProxy.instance.getType(GoodUse.MAP_PIECE);
        if (pieces.length < PIECES) {
            EffectManager.addPopLang(DigText.MAPS_MISSING);
            return;
        }
        if (NeedUtils.isLack(DefineData.DIG_START_NEED)) return;
        NeedUtils.useMulti(DefineData.DIG_START_NEED);
        for (const { baseInfo } of pieces) GoodProxy.instance.useItem(baseInfo.id, 1, false);
        DigProxy.instance.start();
        this.renew("AUDIO_CONFIRM");
    }

    private speedUp(): void {
        const price = this._ui.speedPrice;
        if (GoodUtils.isLack(Good.INGOT, price)) EffectManager.addLackText(Good.INGOT);
        else PromptFrame.instance.create(Lang.load(DigText.ASK_HURRY, Ink.accent, price), () => this.confirmSpeed(price), this);
    }

    /** The dig may have ended while the question was asked; then it costs nothing. */
    private confirmSpeed(price: number): void {
        const { time } = DigProxy.instance;
        if (time.v <= 0 || !GoodUtils.checkUse(Good.INGOT, price)) return;
        time.setv(0);
        MarkProxy.instance.addValue(Counter.DIG_SPEEDUPS);
        this.renew("AUDIO_STAR");
    }

    /** What is in the chest is saved before it opens. */
    private async open(): Promise<void> {
        if (DigProxy.instance.status.v <= 0) return;
        this._ui.btnOpen.visible = false;
        const rewards = row("drop", Drop.DIG).countReward();
        RewardUtils.addMulti(rewards, false);
        DigProxy.instance.startNew();
        await StoreProxy.instance.saveAwait();
        if (!this.isOpen) return;
        Layers.setLock(true, this);
        this._ui.open();
        SoundManager.audio.play("AUDIO_OPEN_BOX");
        this.timer.start(1.5, () => this.showRewards(rewards));
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    private showRewards(rewards: RewardVO[]): void {
        Layers.setLock(false, this);
        RewardGetFrame.instance.create(rewards);
        this._ui.refresh();
    }

    private renew(sound: string): void {
        this._ui.refresh();
        EffectManager.addScreenColor(Ink.plain, 500, sound);
    }

    override destroy(): void {
        super.destroy();
        this.timer.destroy();
    }
}
