/*
 * Runs a ladder battle between the player's solo team and the team of another lord. Loading
 * fetches the background and both teams; initilize then sets up the field and the managers, draws
 * one of two fight forms, lets it place the heroes and starts the clock with that form's time
 * limit. A victory computes its gain first and shows it in conclude, while a defeat computes and
 * shows its loss in one step.
 */
import type { BattleParam } from "../../battle/BattleParam";
import { BulletManager } from "../../battle/bullet/BulletManager";
import { CampManager } from "../../battle/manager/CampManager";
import { HeroManager } from "../../battle/manager/HeroManager";
import { LordManager } from "../../battle/manager/LordManager";
import { ManaManager } from "../../battle/manager/ManaManager";
import { SkillManager } from "../../battle/manager/SkillManager";
import { SortManager } from "../../battle/manager/SortManager";
import { Layers } from "../../core/Layers";
import { MathUtils } from "../../core/utils/MathUtils";
import { Resources } from "../../engine/Resources";
import { SoloProxy } from "../../model/duel/SoloProxy";
import { loseSolo, winSolo } from "../../model/duel/soloStakes";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { LordProxy } from "../../model/lord/LordProxy";
import type { LordVO } from "../../model/lord/LordVO";
import type { SoloExtra } from "../../net/api/arena";
import type { RankData } from "../../net/req/rank/RankData";
import { AArenaBattle } from "../duel/AArenaBattle";
import { fetchTeams } from "../duel/fetchTeams";
import { BattleSolo_Five_Handler } from "./BattleSolo_Five_Handler";
import { BattleSolo_One_Handler } from "./BattleSolo_One_Handler";
import { BattleSoloLosePanel } from "./BattleSoloLosePanel";
import { BattleSoloTopPanel } from "./BattleSoloTopPanel";
import { BattleSoloWinPanel } from "./BattleSoloWinPanel";
import type { ISoloHandler } from "./ISoloHandler";

const GROUND = "BATTLE_SOLO_BG_jpg";
/** Percent of the battles in which the heroes fight one by one. */
const ONE_BY_ONE = 55;

interface Opponent {
    rankData: RankData;
    lordVO: LordVO;
}

/** The heroes of the player's solo team against those of a lord on the ladder. */
export class Battle_Solo extends AArenaBattle<Opponent> {
    private readonly opponent: Opponent;
    private handler: ISoloHandler | null = null;
    /** The score that the victory brought. */
    private _gain = 0;

    /** Loads background and heroes before the battle is shown. */
    static override async load({ data }: BattleParam<Opponent>): Promise<void> {
        await Resources.loadFiles(GROUND);
        await fetchTeams(teamsOf(data).flat(), false);
    }

    constructor(param: BattleParam<Opponent>) {
        super(param, new BattleSoloTopPanel());
        this.opponent = param.data;
    }

    override initilize(): void {
        this.begin();
        const { rankData, lordVO } = this.opponent;
        // The band from y 244 to 464 is the same one in which the five-at-once form scatters its
        // heroes.
        this.setField(0, 244, Layers.sw, 220);
        this.use(BulletManager.instance);
        this.use(CampManager.instance);
        this.use(HeroManager.instance, false);
        this.use(LordManager.instance, lordVO);
        this.use(ManaManager.instance);
        this.use(SkillManager.instance);
        this.use(SortManager.instance);
        ManaManager.instance.setEnemyLord(lordVO);
        this.showGround(GROUND);
        // The form is drawn anew for each battle: 55 in 100 are fought one by one within 60
        // seconds, the other 45 all at once within 45 seconds.
        this.handler = MathUtils.checkOdds(ONE_BY_ONE) ? new BattleSolo_One_Handler() : new BattleSolo_Five_Handler();
        // The managers come first, as the handler creates the fighters during this call.
        this.handler.start(...teamsOf(this.opponent));
        this.startClock(this.handler.seconds, rankData.nickname, "BGM_BATTLE_SOLO");
    }

    protected override handleWin(): void {
        super.handleWin();
        // The gain is kept in a field because conclude shows it on the panel. A gain of 0 leaves
        // nothing to send.
        this._gain = winSolo(Number(this.opponent.rankData.score));
        if (this._gain > 0) this.sendScore();
    }

    protected override conclude(): void {
        const panel = new BattleSoloWinPanel(() => this.handleQuit());
        this._result = panel;
        panel.initilize(this._gain);
    }

    protected override countLoss(): void {
        const loss = loseSolo(Number(this.opponent.rankData.score));
        const panel = new BattleSoloLosePanel(() => this.handleQuit());
        this._result = panel;
        panel.initilize(loss);
    }

    protected override submitScore(): Promise<boolean> {
        return SoloProxy.instance.submitScore();
    }

    override handleQuit(): void {
        void SoloProxy.instance.gotoScene(false);
    }

    override destroy(): void {
        super.destroy();
        // The one-by-one form may still be listening for a hero's death, which its destroy ends.
        // The handler is null if the battle closes before initilize.
        this.handler?.destroy();
        this.handler = null;
    }
}

/**
 * Used by load and again by initilize, so that the heroes fetched are those that fight. The
 * player's team must come first, as the handlers' start expects it; the rival's heroes are picked
 * by the fourth entry of the rank data's extras.
 */
const teamsOf = ({ rankData, lordVO }: Opponent): [own: HeroGameVO[], rivals: HeroGameVO[]] => [
    LordProxy.instance.vo.hero.pick(LordProxy.instance.soloTeam),
    lordVO.hero.pick(rankData.extras<SoloExtra>()[3]),
];
