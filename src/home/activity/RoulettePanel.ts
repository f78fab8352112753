import { DefineData } from "../../config/DefineData";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { ActivityProxy } from "../../model/activity/ActivityProxy";
import { GoodProxy } from "../../model/good/GoodProxy";
import { RewardUtils } from "../../model/good/RewardUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ActivityPanel } from "./ActivityPanel";
import { RouletteUI } from "./RouletteUI";

const FREE_SPINS = 39;

/** The wheel: every spin wins one of the prizes that are left today. */
export class RoulettePanel extends ActivityPanel {
    private _ui!: RouletteUI;

    constructor() {
        super(true);
    }

    override show(): void {
        super.show();
        this.refresh();
    }

    override layout(): void {
        super.layout();
        this._ui = new RouletteUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    protected refresh(): void {
        this._ui.refresh();
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnStart") this.spin();
        else this.close();
    }

    private spin(): void {
        const { list, isAllGet } = ActivityProxy.instance.roulette;
        if (isAllGet) {
            EffectManager.addPopLang(558);
            return;
        }
        if (!this.pay()) return;
        SoundManager.audio.play("AUDIO_CONFIRM");
        Layers.setLock(true);
        const slot = ArrayUtils.randomOne(list.filter(one => !one.hasGet));
        slot.status.setv(1);
        this._ui.spin(slot.rotation, () => this.win(slot.rewardVO));
    }

    /** The free spins come first. */
    private pay(): boolean {
        const free = MarkProxy.instance.getVO(FREE_SPINS)!;
        const price = DefineData.ROULETTE_PRICE.v;
        if (!free.isFinish) free.add();
        else if (GoodProxy.instance.getNum(1001) >= price) GoodProxy.instance.useItem(1001, price, true);
        else {
            EffectManager.addLackText(1001);
            return false;
        }
        return true;
    }

    private win(prize: RewardVO): void {
        RewardUtils.addMulti([prize], false);
        EffectManager.addRewardText(prize.id, prize.amount);
        this.refresh();
        Layers.setLock(false);
    }
}
