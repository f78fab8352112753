import { ConfigGame } from "../../config/ConfigGame";
import { DefineData } from "../../config/DefineData";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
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
import { DigUI } from "./DigUI";

const PIECE = 104;
const PIECES = 5;
const INGOT = 1001;
const SPEEDUPS = 13;
const TREASURE = 106;

/** The treasure hunter: five pieces of a map and some patience make a chest. */
export class DigPanel extends BasePanel implements IRender {
    private _ui!: DigUI;
    private readonly timer = new FixTimer();

    constructor() {
        super(false);
    }

    override layout(): void {
        super.layout();
        this._ui = new DigUI();
        this.add(this._ui, NpcFuncPanel.UI.groupFunc);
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

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnOK") this.start();
        else if (nameType === "btnSpeed") this.speedUp();
        else if (nameType === "btnOpen") void this.open();
    }

    private start(): void {
        const pieces = GoodProxy.instance.getType(PIECE);
        if (pieces.length < PIECES) {
            EffectManager.addPopLang(401);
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
        if (GoodUtils.isLack(INGOT, price)) EffectManager.addLackText(INGOT);
        else PromptFrame.instance.create(Lang.load(404, "ffff00", price), () => this.confirmSpeed(price), this);
    }

    /** The dig may have ended while the question was asked; then it costs nothing. */
    private confirmSpeed(price: number): void {
        const { time } = DigProxy.instance;
        if (time.v <= 0 || !GoodUtils.checkUse(INGOT, price)) return;
        time.setv(0);
        MarkProxy.instance.addValue(SPEEDUPS);
        this.renew("AUDIO_STAR");
    }

    /** What is in the chest is saved before it opens. */
    private async open(): Promise<void> {
        if (DigProxy.instance.status.v <= 0) return;
        this._ui.btnOpen.visible = false;
        const rewards = ConfigGame.instance.getDrop(TREASURE)!.countReward();
        RewardUtils.addMulti(rewards, false);
        DigProxy.instance.startNew();
        await StoreProxy.instance.saveAwait();
        if (!this.isOpen) return;
        Layers.setLock(true);
        this._ui.open();
        SoundManager.audio.play("AUDIO_OPEN_BOX");
        this.timer.start(1.5, () => this.showRewards(rewards));
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    private showRewards(rewards: RewardVO[]): void {
        Layers.setLock(false);
        RewardGetFrame.instance.create(rewards);
        this._ui.refresh();
    }

    private renew(sound: string): void {
        this._ui.refresh();
        EffectManager.addScreenColor(0xffffff, 500, sound);
    }

    override destroy(): void {
        super.destroy();
        if (this.timer.running) Layers.setLock(false);
        this.timer.destroy();
    }
}
