import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { ActivityProxy } from "../../model/activity/ActivityProxy";
import type { RewardVO } from "../../model/good/RewardVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ActivityPanel } from "./ActivityPanel";
import { ActivityText } from "./ActivityText";
import { RouletteUI } from "./RouletteUI";

/** The wheel: every spin wins one of the prizes that are left today. */
export class RoulettePanel extends ActivityPanel<RouletteUI> {
    protected override readonly view = RouletteUI;
    protected override readonly leaps = true;

    override show(): void {
        super.show();
        this.refresh();
    }

    override onPanel({ nameType }: PanelEvent<RouletteUI>): void {
        if (nameType === "btnStart") void this.spin();
        else this.close();
    }

    /** The prize is drawn, granted and saved first, so that reloading the page cannot change it; the wheel only shows it. */
    private async spin(): Promise<void> {
        const { roulette } = ActivityProxy.instance;
        if (roulette.isAllGet) {
            EffectManager.addPopLang(ActivityText.ROULETTE_EMPTY);
            return;
        }
        const slot = roulette.spin();
        if (!slot) return;
        await StoreProxy.instance.saveAwait();
        if (!this.isOpen) return;
        SoundManager.audio.play("AUDIO_CONFIRM");
        Layers.setLock(true, this);
        this._ui.spin(slot.rotation, () => this.showPrize(slot.rewardVO));
    }

    private showPrize(prize: RewardVO): void {
        EffectManager.addRewardText(prize.id, prize.amount);
        this.refresh();
        Layers.setLock(false, this);
    }
}
