/*
 * Runs the battle for a realm stage from setup to the victory panel. In initilize the stage's
 * config is read and the wave handler built, with handlers for stars, watchtowers and bosses added
 * only if the stage calls for them. After the ready time confirmStart starts the waves, and
 * overUpdate drives the optional handlers, of which those for towers and bosses can stop the waves
 * and set the result. On victory handleWin stores the outcome that confirmWin shows.
 */
import type { BattleParam } from "../../battle/BattleParam";
import { AutoGather_Mission_Manager } from "../../battle/gather/AutoGather_Mission_Manager";
import { GatherManager } from "../../battle/gather/GatherManager";
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { ABarrackBattle } from "../../mission/ABarrackBattle";
import { loadField, showField } from "../../mission/stageField";
import { StarHandler } from "../../mission/star/StarHandler";
import type { Victory } from "../../model/campaign/winStage";
import type { RealmVO } from "../../model/realm/RealmVO";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { BattleRealmPanel } from "./BattleRealmPanel";
import { RealmBossHandler } from "./RealmBossHandler";
import { RealmTowerHandler } from "./RealmTowerHandler";
import { RealmWaveHandler } from "./RealmWaveHandler";
import { WinRealmPanel } from "./WinRealmPanel";

/** Seconds until the first wave. */
const READY = 5;

/** The fight for a realm stage: enemies keep coming until the watchtowers or the lead have fallen. */
export class Battle_Realm extends ABarrackBattle<RealmVO> {
    /**
     * Only narrows the type; a real field would be reset to undefined after the superclass
     * constructor and lose a value assigned there.
     */
    declare wave: RealmWaveHandler;
    declare main: BattleRealmPanel;
    readonly vo: RealmVO;
    tower: RealmTowerHandler | null = null;
    boss: RealmBossHandler | null = null;
    private _win: WinRealmPanel | null = null;
    /**
     * Set by handleWin and read by confirmWin, so handleWin must have run first.
     */
    private _won!: Victory;

    static load = loadField;

    constructor(param: BattleParam<RealmVO>) {
        // Read from param, as this cannot be used before super returns.
        const { isLarge } = param.data;
        super(param, isLarge ? "BGM_BATTLE1" : "BGM_BATTLE0", isLarge ? 4 : 2);
        this.vo = param.data;
    }

    override initilize(): void {
        super.initilize();
        const { baseInfo, starFinish } = this.vo;
        GatherManager.instance.layout(baseInfo.gatherArr);
        this.use(AutoGather_Mission_Manager.instance);
        this.barrack.openAuto = false;
        this.wave = new RealmWaveHandler(baseInfo);
        // A stage whose starFinish is set gets no star handler, and its star button is hidden
        // below.
        if (!starFinish) this.star = new StarHandler(baseInfo.starArr);
        // Once tower is set, the boss handler leaves the result to the tower handler, even when
        // the bosses die first.
        if (baseInfo.towerData) this.tower = new RealmTowerHandler(this, baseInfo.towerData);
        // The handler divides the time by PACE: a bossTime of 60 gives a delay of 30.
        if (baseInfo.waveBoss) this.boss = new RealmBossHandler(this, baseInfo.waveBoss, baseInfo.bossTime);
        this.main.UI.txtTitle.text = baseInfo.name;
        this.main.UI.btnStar.visible = !!this.star;
        showField(this.vo);
        this._active = true;
        this._timer.start(READY, this.confirmStart, this);
    }

    protected newMain(): BattleRealmPanel {
        return new BattleRealmPanel(this);
    }

    protected override get townKey(): string {
        return "BATTLE_ENEMY_TOWN2_png";
    }

    /** Watchtowers take the place of the enemy town, if there are any. */
    protected override createEnemyTown(): void {
        if (!this.vo.baseInfo.towerData) super.createEnemyTown();
    }

    confirmStart(): void {
        if (this.barrack.isAllFree) this._count.show();
        this.wave.start();
    }

    protected override overUpdate(): void {
        super.overUpdate();
        this.star?.update();
        this.tower?.update();
        this.boss?.update();
    }

    protected override handleWin(): void {
        super.handleWin();
        this._won = this.winStage(this.vo);
    }

    protected override confirmWin(): void {
        super.confirmWin();
        this._win = new WinRealmPanel(this);
        this._win.initilize(this._won);
        this._win.UI.showReward(this._dropArr);
    }

    override handleOption(): void {
        // Leaving goes through a prompt, which receives handleQuit as its callback.
        PromptFrame.instance.create(Lang.load(CommonText.ASK_LEAVE_BATTLE), this.handleQuit, this, true);
    }

    override handleQuit(): void {
        void SceneManager.instance.create(SceneID.REALM, null, true);
    }

    override destroy(): void {
        super.destroy();
        this.star?.destroy();
        this.tower?.destroy();
        this.boss?.destroy();
        // Null unless the victory was confirmed.
        this._win?.destroy();
    }
}
