import type { Victory } from "../model/campaign/winStage";
import type { RewardVO } from "../model/good/RewardVO";
import { RewardGetFrame } from "../ui/frames/RewardGetFrame";
import { AVictoryPanel } from "./AVictoryPanel";
import { patronText } from "./patronText";
import type { StarHandler } from "./star/StarHandler";
import { WinMissionUI } from "./WinMissionUI";

/** What the victory panel asks of the battle that was won. */
interface WonBattle {
    /** None when all stars had been won before. */
    readonly star: StarHandler | null;
    handleWinQuit(): void;
}

/** The victory in a mission. */
export class WinMissionPanel extends AVictoryPanel<WinMissionUI> {
    protected override readonly view = WinMissionUI;
    private _won!: Victory;

    constructor(private readonly battle: WonBattle) {
        super();
    }

    initilize(won: Victory): void {
        this._won = won;
        this.show();
        const [lord, hero] = won.lesson.map(({ v }) => v + patronText(v));
        this._ui.showExp(lord, hero);
        const { star } = this.battle;
        if (star) this._ui.showStar(star.list);
        else this._ui.starVisible = false;
    }

    /** Shows the reward of the first victory alone, and then the panel. */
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
        if (this._won.rewards) this.celebrate(this._won.rewards);
        this._ui.btnClose.visible = true;
    }

    override get UI(): WinMissionUI {
        return this._ui;
    }
}
