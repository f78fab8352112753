import { ConfigGame } from "../../config/ConfigGame";
import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { ActivityProxy } from "../../model/activity/ActivityProxy";
import type { GridBox_Data_Handler } from "../../model/activity/GridBox_Data_Handler";
import { RewardUtils } from "../../model/good/RewardUtils";
import { HonorProxy } from "../../model/task/HonorProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { TipManager } from "../../ui/tips/TipManager";
import { ActivityPanel } from "./ActivityPanel";
import type { GridBoxItem } from "./GridBoxItem";
import { GridBoxUI } from "./GridBoxUI";

/** From the worst drop to the best. */
const DROPS = [5, 6, 7];

/** Twelve boxes with points and hearts; at the third heart the points are worth a prize. */
export class GridBoxPanel extends ActivityPanel {
    private _ui!: GridBoxUI;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override layout(): void {
        super.layout();
        this._ui = new GridBoxUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    protected refresh(): void {
        this._ui.initilize();
    }

    override onPanel({ nameType, data }: PanelEvent<GridBoxItem>): void {
        if (nameType === "selectItem") this.open(data);
        else if (nameType === "btnReward") this.showPrizes();
        else this.close();
    }

    private showPrizes(): void {
        const names = DROPS.map(id => ConfigGame.instance.getDrop(id)!.dropNameWithRate);
        TipManager.instance.show("PAPER", Lang.load(598, "003300", ...names));
    }

    private open(item: GridBoxItem): void {
        const { grid } = ActivityProxy.instance;
        if (item.box.isActive) return;
        if (grid.leftHeart <= 0) {
            EffectManager.addPopLang(599);
            return;
        }
        Layers.setLock(true);
        SoundManager.audio.play("AUDIO_ROTATE");
        item.turn(() => {
            Layers.setLock(false);
            item.box.status.setv(1);
            item.refresh();
            this._ui.refresh();
            if (grid.leftHeart <= 0) void this.settle(grid);
            if (item.box.isHeart) EffectManager.addScreenColor(0xff0000, 500, "AUDIO_FAIL");
            else EffectManager.addScreenColor(0x99ff00, 500, "AUDIO_REWARD");
        });
    }

    /** The prize is saved before it is seen. */
    private async settle({ curScore, dropID }: GridBox_Data_Handler): Promise<void> {
        if (curScore <= 300) HonorProxy.instance.addProcess(407);
        if (curScore < 30) {
            EffectManager.addPopLang(596);
            return;
        }
        const rewards = ConfigGame.instance.getDrop(dropID)!.countReward();
        RewardUtils.addMulti(rewards, false);
        if (!(await StoreProxy.instance.saveAwait())) return;
        ConfirmFrame.instance.create(Lang.load(600, "99ff00", curScore), () => RewardGetFrame.instance.create(rewards));
    }
}
