import { CommonText } from "../config/CommonText";
import { Lang } from "../config/Lang";
import type { StageVO } from "../model/campaign/StageVO";
import { RewardUtils } from "../model/good/RewardUtils";
import type { RewardVO } from "../model/good/RewardVO";
import { WantedProxy } from "../model/town/WantedProxy";
import { TopTextEffect } from "../ui/effects/TopTextEffect";
import { RewardGetFrame } from "../ui/frames/RewardGetFrame";
import { AVictoryPanel } from "./AVictoryPanel";
import type { BarrackHandler } from "./barrack/BarrackHandler";
import type { StarHandler } from "./star/StarHandler";
import { WinMissionUI } from "./WinMissionUI";

/** What the victory panel asks of the battle that was won. */
interface WonBattle {
    /** None when all stars had been won before. */
    readonly star: StarHandler | null;
    readonly barrack: Pick<BarrackHandler, "heroList">;
    handleWinQuit(): void;
}

/** The victory in a mission: it shows what was won and grants it. */
export class WinMissionPanel extends AVictoryPanel<WinMissionUI> {
    protected override readonly view = WinMissionUI;
    private _vo!: StageVO;

    constructor(private readonly battle: WonBattle) {
        super();
    }

    initilize(stage: StageVO): void {
        this._vo = stage;
        this.show();
        const [lord, hero] = this.experience;
        this._ui.showExp(this.expText(lord), this.expText(hero));
        const { star } = this.battle;
        if (star) this._ui.showStar(star.list);
        else this._ui.starVisible = false;
    }

    /** A first victory is worth more. */
    private get experience(): number[] {
        const { baseInfo, isComplete } = this._vo;
        return ((isComplete && baseInfo.expMulti) || baseInfo.expOne).map(({ v }) => v);
    }

    /** Grants what a won mission gives beside its drops. */
    countWin(): void {
        const { _vo: stage } = this;
        const [lord, hero] = this.experience;
        if (!stage.isComplete) {
            const { rewardArr } = stage.baseInfo;
            RewardUtils.addMulti(rewardArr, false);
            this.celebrate(rewardArr);
        }
        const wanted = WantedProxy.instance.checkMission(stage.baseInfo.id);
        if (wanted.length) {
            RewardUtils.addMulti(wanted, false);
            TopTextEffect.instance.create(Lang.load(CommonText.RECEIVED, null, RewardUtils.concatName(wanted)));
        }
        this.addExp(lord, hero, this.battle.barrack.heroList);
        stage.complete();
    }

    /** The first reward has the stage for itself; then comes the board. */
    private celebrate(rewards: readonly RewardVO[]): void {
        this._ui.visible = false;
        RewardGetFrame.instance.create(rewards, this.endReward, this, "SEQ_TITLE_FIRST_REWARD");
    }

    private endReward(): void {
        if (this._active) this._ui.visible = true;
    }

    override onPanel(): void {
        this.battle.handleWinQuit();
    }

    override showTweenEnd(): void {
        super.showTweenEnd();
        this.countWin();
        this._ui.btnClose.visible = true;
    }

    override get UI(): WinMissionUI {
        return this._ui;
    }
}
