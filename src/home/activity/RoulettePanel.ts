import { DefineData } from "../../config/DefineData";
import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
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
import { ActivityText } from "./ActivityText";
import { RouletteUI } from "./RouletteUI";

/** The wheel: every spin wins one of the prizes that are left today. */
export class RoulettePanel extends ActivityPanel<RouletteUI> {
    protected override readonly view = RouletteUI;

    constructor() {
        super(true);
    }

    override show(): void {
        super.show();
        this.refresh();
    }

    protected refresh(): void {
        this._ui.refresh();
    }

    override onPanel({ nameType }: PanelEvent<RouletteUI>): void {
        if (nameType === "btnStart") this.spin();
        else this.close();
    }

    private spin(): void {
        const { list, isAllGet } = ActivityProxy.instance.roulette;
        if (isAllGet) {
            EffectManager.addPopLang(ActivityText.ROULETTE_EMPTY);
            return;
        }
        if (!this.pay()) return;
        SoundManager.audio.play("AUDIO_CONFIRM");
        Layers.setLock(true, this);
        const slot = ArrayUtils.randomOne(list.filter(one => !one.hasGet));
        slot.status.setv(1);
        this._ui.spin(slot.rotation, () => this.win(slot.rewardVO));
    }

    /** The free spins come first. */
    private pay(): boolean {
        const free = MarkProxy.instance.row(Counter.FREE_ROULETTE);
        const price = DefineData.ROULETTE_PRICE.v;
        if (!free.isFinish) free.add();
        else if (GoodProxy.instance.getNum(Good.INGOT) >= price) GoodProxy.instance.useItem(Good.INGOT, price, true);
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
        Layers.setLock(false, this);
    }
}
