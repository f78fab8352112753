import { CommonText } from "../../config/CommonText";
import { Privilege } from "../../config/ids/Privilege";
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SceneManager } from "../../core/scene/SceneManager";
import type { snum } from "../../core/snum";
import type { StageVO } from "../../model/campaign/StageVO";
import { RewardUtils } from "../../model/good/RewardUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { VipProxy } from "../../model/pay/VipProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { TopTextEffect } from "../../ui/effects/TopTextEffect";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { MissionText } from "../MissionText";
import type { ASweepUI } from "./ASweepUI";
import { SweepChoosePanel } from "./SweepChoosePanel";

/** Settles won battles at once: drops for the lord, experience for him and a team. */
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
        this._choose ??= new SweepChoosePanel(this.chooseCallback, this);
        this._choose.show();
    }

    chooseCallback(heroes: readonly HeroGameVO[]): void {
        LordProxy.instance.sweep = heroes.map(hero => hero.roleInfo.id);
        SceneManager.willSave = true;
        this._ui.refreshTeam();
    }

    async handleSweep(): Promise<void> {
        const { vo, amount, cost } = this._ui;
        const { instance: lord } = LordProxy;
        if (!lord.sweep.length) {
            EffectManager.addPopLang(MissionText.CHOOSE_SWEEP_TEAM);
            return;
        }
        const total = amount * cost;
        if (total <= 0 || lord.curEnergy.v < total || !lord.checkEnergyUse(total)) return;
        this.addExp(vo, amount);
        const rewards = this.sweep(vo, amount);
        RewardUtils.addMulti(rewards, false);
        this._ui.btnSD.enabled = false;
        await StoreProxy.instance.saveAwait();
        RewardGetFrame.instance.create(rewards);
        if (lord.curEnergy.v < cost) this.close();
        else {
            this._ui.setAmount(1, false);
            this._ui.refreshTeam();
        }
        this._parent.refresh();
    }

    private addExp({ baseInfo }: Stage, runs: number): void {
        const [lordExp, heroExp] = baseInfo.expMulti!;
        // Whole numbers until the end: a share like 0.2 would cost a point here and there.
        const percent = 100 + VipProxy.instance.getParam(Privilege.BATTLE_EXP);
        const expOf = ({ v }: snum): number => Math.floor((v * runs * percent) / 100);
        LordProxy.instance.addExpWithTip(expOf(lordExp));
        for (const { vo: hero } of this._ui.sweepList)
            if (hero?.addExp(expOf(heroExp)))
                TopTextEffect.instance.create(Lang.load(CommonText.HERO_LEVEL_UP, null, hero.roleInfo.name, hero.level.v));
    }

    /** The runs are paid for; tells what they brought. */
    protected sweep({ baseInfo }: Stage, runs: number): RewardVO[] {
        const rewards: RewardVO[] = [];
        for (let run = 0; run < runs; run++) RewardUtils.concatList(baseInfo.dropInfo!.countReward(), rewards);
        return rewards;
    }

    override destroy(): void {
        super.destroy();
        this._choose?.destroy();
        this._choose = null;
    }
}
