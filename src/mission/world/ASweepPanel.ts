/*
 * Carries a sweep of one stage from the choice of a team to the reward. Events from the UI close
 * the panel, open the hero chooser or start the sweep. The chosen team is stored in LordProxy, and
 * the UI reads it back from there. The sweep takes stage and count from the UI, waits for the
 * save, shows the rewards and then refreshes the parent.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { StageVO } from "../../model/campaign/StageVO";
import { sweepStage } from "../../model/campaign/sweepStage";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { MissionText } from "../MissionText";
import type { ASweepUI } from "./ASweepUI";
import { SweepChoosePanel } from "./SweepChoosePanel";

/** Repeats won battles without fighting: drops for the lord, experience for him and a team. */
export abstract class ASweepPanel<Stage extends StageVO = StageVO> extends TweenPanel<ASweepUI<Stage>> {
    private _choose: SweepChoosePanel | null = null;

    constructor(private readonly _parent: { refresh(): void }) {
        super(true, 1);
    }

    initilize(stage: Stage): void {
        this.show();
        this._ui.initilize(stage);
    }

    override onPanel({ nameType }: PanelEvent<ASweepUI<Stage>>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnSD") void this.handleSweep();
        else if (nameType === "selectItem") this.showChoose();
    }

    showChoose(): void {
        // The method is passed unbound; SweepChoosePanel binds it to the owner given beside it.
        this._choose ??= new SweepChoosePanel(this.chooseCallback, this);
        this._choose.show();
    }

    chooseCallback(heroes: readonly HeroGameVO[]): void {
        LordProxy.instance.setTeam("sweep", heroes);
        this._ui.refreshTeam();
    }

    async handleSweep(): Promise<void> {
        const { vo, amount } = this._ui;
        if (!LordProxy.instance.sweep.length) {
            EffectManager.addPopLang(MissionText.CHOOSE_SWEEP_TEAM);
            return;
        }
        const rewards = sweepStage(vo, amount);
        if (!rewards) return;
        // Disabled before the wait, so that the button cannot start a second sweep while the save
        // is pending; setAmount decides afterwards whether it is enabled again.
        this._ui.btnSD.enabled = false;
        await StoreProxy.instance.saveAwait();
        RewardGetFrame.instance.create(rewards);
        // With 5 energy left and a cost of 6, not even one more sweep is possible.
        if (LordProxy.instance.curEnergy.v < vo.energy) this.close();
        else {
            this._ui.setAmount(1, false);
            this._ui.refreshTeam();
        }
        this._parent.refresh();
    }

    override destroy(): void {
        super.destroy();
        this._choose?.destroy();
        this._choose = null;
    }
}
