/*
 * Runs a duel from loading to the result. load fetches the pictures of both sides, initilize
 * starts the managers and places the units, and a scroll across the field delays the clock until
 * confirmStart. The outcome then goes through handleWin and conclude, or through countLoss, which
 * settle the score and open a result panel. The list of sides, indexed by camp, feeds all
 * placement of units. The base class decides on a timeout and holds back the button to leave while
 * a score is being sent.
 */
import { Rectangle } from "pixi.js";
import { BattleManager } from "../../battle/BattleManager";
import type { BattleParam } from "../../battle/BattleParam";
import { BulletManager } from "../../battle/bullet/BulletManager";
import { ConstRole } from "../../battle/ConstRole";
import { RoleFactory } from "../../battle/factory/RoleFactory";
import { CampManager } from "../../battle/manager/CampManager";
import { HeroManager } from "../../battle/manager/HeroManager";
import { LordManager } from "../../battle/manager/LordManager";
import { ManaManager } from "../../battle/manager/ManaManager";
import { ScrollManager } from "../../battle/manager/ScrollManager";
import { SkillManager } from "../../battle/manager/SkillManager";
import { SortManager } from "../../battle/manager/SortManager";
import { SkillManaType } from "../../battle/role/SkillManaType";
import { DefineData } from "../../config/DefineData";
import { Drop } from "../../config/ids/Reward";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { Layers } from "../../core/Layers";
import { AssetDict } from "../../core/load/AssetDict";
import { SoundManager } from "../../core/sound/SoundManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { Ease } from "../../engine/Ease";
import { Image } from "../../engine/Image";
import type { Particles } from "../../engine/Particles";
import { Resources } from "../../engine/Resources";
import { Tween } from "../../engine/Tween";
import type { ArmyGameVO } from "../../model/army/ArmyGameVO";
import { DuelProxy } from "../../model/duel/DuelProxy";
import type { DuelRivalVO } from "../../model/duel/DuelRivalVO";
import { loseDuel, winDuel } from "../../model/duel/duelStakes";
import { LordProxy } from "../../model/lord/LordProxy";
import type { LordVO } from "../../model/lord/LordVO";
import { AArenaBattle } from "./AArenaBattle";
import { BattleDuelLosePanel } from "./BattleDuelLosePanel";
import { BattleDuelTopPanel } from "./BattleDuelTopPanel";
import { BattleDuelWinPanel } from "./BattleDuelWinPanel";
import { fetchTeams } from "./fetchTeams";

const FIELD = new Rectangle(75, 180, 1770, 320);
const FIELD_WIDTH = 1920;
const GROUND = "BATTLE_DUEL_BG_jpg";
const LEAVES = ["PARTICLE_DUEL_LEAVE_BACK", "PARTICLE_DUEL_LEAVE_FRONT"] as const;
/** The columns of each side, from the rearmost to the front. */
const COLUMNS = [
    [86, 220, 355, 490],
    [1714, 1579, 1444, 1310],
] as const;
/**
 * The width of a column, whose listed x is its left edge: the player's rearmost column runs from
 * 86 to 206, the rival's from 1714 to 1834.
 */
const COLUMN = 120;
const TOP = 190;
const HERO_GAP = 75;
const SOLDIERS = { column: 19, x: 30, y: 19 };
const SECONDS = 45;

/** The groups that can stand in a column, as numbered in the stance. */
const MELEE = 0;
const RANGED = 1;
const MAIN = 2;
const SECOND = 3;

/**
 * What one camp brings: the hero ids of both teams, the order of its columns and the lord who owns
 * the heroes.
 */
interface Side {
    main: readonly number[];
    second: readonly number[];
    stance: readonly number[];
    lord: LordVO;
}

/** Both duel teams of the player, with their soldiers, against those of a rival. */
export class Battle_Duel extends AArenaBattle<DuelRivalVO> {
    private readonly rival: DuelRivalVO;
    /**
     * Indexed by camp number, so it must be filled before any unit is created.
     */
    private sides: readonly Side[] = [];
    private leaves: Particles[] = [];
    /** The score that the victory brought. */
    private _gain = 0;

    /** Loads background and units before the battle is shown. */
    static override async load({ data }: BattleParam<DuelRivalVO>): Promise<void> {
        await Resources.loadFiles(GROUND, ...LEAVES.flatMap(name => [`${name}_png`, `${name}_json`]));
        // Both teams of both lords are gathered into one list, so a single call loads the skins of
        // heroes and soldiers.
        await fetchTeams(
            sidesOf(data).flatMap(({ main, second, lord }) => lord.hero.pick([...main, ...second])),
            true,
        );
    }

    constructor(param: BattleParam<DuelRivalVO>) {
        super(param, new BattleDuelTopPanel());
        this.rival = param.data;
    }

    override initilize(): void {
        // Comes first because it initialises the BattleManager, whose layer is used below.
        this.begin();
        this.sides = sidesOf(this.rival);
        const lord = this.rival.lordVO!;
        const { layer } = BattleManager.instance;
        this.setField(FIELD.x, FIELD.y, FIELD.width, FIELD.height);
        this.use(BulletManager.instance);
        this.use(CampManager.instance);
        this.use(HeroManager.instance, false);
        this.use(LordManager.instance, lord);
        this.use(ManaManager.instance);
        this.use(ScrollManager.instance, this.room);
        this.use(SkillManager.instance);
        this.use(SortManager.instance);
        ManaManager.instance.setEnemyLord(lord);
        for (const camp of [ConstRole.CAMP_FRIEND, ConstRole.CAMP_ENEMY]) {
            this.createArmy(camp, false);
            this.createArmy(camp, true);
            this.createHero(camp, true);
            this.createHero(camp, false);
        }
        // The index pairs each particle with its layer: the first goes behind the units, the
        // second in front.
        this.leaves = LEAVES.map((name, i) => [layer.back, layer.front][i].addChild(AssetDict.createParticle(name)));
        for (const leaves of this.leaves) leaves.start();
        layer.bg.addChild(new Image(GROUND));
        this.showField();
        SoundManager.audio.play("AUDIO_DUEL_WIND");
    }

    /** How many pixels the field can scroll. */
    private get room(): number {
        // A screen 1136 wide, for example, leaves 1920 - 1136 = 784 pixels.
        return FIELD_WIDTH - Layers.sw;
    }

    /** Scrolls from the player's side to the rival's, and then to the middle. */
    private showField(): void {
        const scroll = ScrollManager.instance;
        // Dragging is off during the tour, as it would compete with the tween for the position.
        // confirmStart turns it on again.
        scroll.drag?.setEnabled(false);
        // With a room of 784 the position goes from 0 to -784 and back to -392. It is negative
        // because the field moves left to reveal its right side.
        Tween.get(scroll)
            .wait(1000)
            .to({ position: -this.room }, 3000, Ease.quadOut)
            .wait(1000)
            .to({ position: -0.5 * this.room }, 1000, Ease.quadOut)
            .call(() => this.confirmStart());
    }

    confirmStart(): void {
        // Until now the units were idle. The clock also starts here, so the opening scroll takes
        // nothing from the 45 seconds.
        for (const role of CampManager.instance.list) role.changeStatus(ConstRole.AI_STAND, true);
        ScrollManager.instance.drag?.setEnabled(true);
        this.startClock(SECONDS, this.rival.nickname, "BGM_BATTLE_DUEL");
    }

    /** Creates the melee or the ranged soldiers of both teams, 19 to a column. */
    createArmy(camp: number, ranged: boolean): void {
        const { main, second, stance, lord } = this.sides[camp];
        // The place of a group's number in the stance is its column. With the stance [1, 3, 2, 0]
        // the player's ranged soldiers stand at 86 and his melee at 490. Each group must occur in
        // it, since a missing one would give no valid x.
        const left = COLUMNS[camp][stance.indexOf(ranged ? RANGED : MELEE)];
        // Both sides fill a column from its front edge backwards: the player from the right edge
        // to the left, the rival from the left edge to the right.
        const [start, step] = camp === ConstRole.CAMP_FRIEND ? [left + COLUMN, -SOLDIERS.x] : [left, SOLDIERS.x];
        // Yields one entry per soldier: a hero with 30 soldiers of the wanted kind adds 30,
        // otherwise none. The main team is picked first, so its soldiers stand ahead of the second
        // team's.
        const armies = lord.hero
            .pick([...main, ...second])
            .flatMap(({ armyVO, armyNum }) => (isRanged(armyVO) === ranged ? Array.from({ length: armyNum.v }, () => armyVO) : []));
        for (const [i, army] of armies.entries()) {
            const role = RoleFactory.createArmy(camp, army);
            role.vo.setHP(role.vo.baseHP.v * DefineData.DUEL_ROLE_ARG[0].v);
            role.move.patrol = BattleManager.instance.rect;
            // Soldier 20, counted from 0, is in the second file and second row. In the player's
            // column at 86 that is x = 206 - 30 = 176 and y = 190 + 19 = 209.
            role.setLocation(start + step * Math.floor(i / SOLDIERS.column), TOP + SOLDIERS.y * (i % SOLDIERS.column));
            role.changeStatus(ConstRole.AI_IDLE);
        }
    }

    /** The main team shares the camp's mana; each hero of the second team has his own, and gains four times as much by each attack. */
    createHero(camp: number, isMain: boolean): void {
        const { main, second, stance, lord } = this.sides[camp];
        // Heroes stand in the middle of their column: 490 + 60 = 550.
        const x = COLUMNS[camp][stance.indexOf(isMain ? MAIN : SECOND)] + COLUMN / 2;
        const team = isMain ? main : second;
        for (const [place, id] of team.entries()) {
            // An id listed twice counts at its first place only, and an id the lord no longer has
            // gives null. Skipped places stay empty: [5, 9, 5] puts heroes at y 190 and 265 and
            // nobody at 340.
            const hero = team.indexOf(id) === place ? lord.hero.getVO(id) : null;
            if (!hero) continue;
            const role = RoleFactory.createHero(camp, hero, x, TOP + HERO_GAP * place);
            // Entry 0 is the factor of the soldiers, so the main attribute is shifted by one: a
            // mainAtt of 2 reads entry 3.
            role.vo.setHP(role.vo.baseHP.v * DefineData.DUEL_ROLE_ARG[1 + role.vo.mainAtt].v);
            role.changeStatus(ConstRole.AI_IDLE);
            role.skill.setAuto(isMain ? SkillManaType.SHARE : SkillManaType.SELF);
            if (!isMain) role.vo.curMana.v = 4 * hero.mana.v;
        }
    }

    protected override handleFinish(): void {
        ScrollManager.instance.stop();
        super.handleFinish();
    }

    protected override handleWin(): void {
        super.handleWin();
        ScrollManager.instance.handleWin(true);
        this.addDropReward(row("drop", Drop.DUEL_WON).countReward());
        // The gain depends on the share of health left, and is kept for conclude to show.
        this._gain = winDuel(this.rival, this._top.friendPer);
        // Without a gain nothing is sent, and awaitScore then returns at once and leaves the
        // button visible.
        if (this._gain > 0) this.sendScore();
    }

    protected override conclude(): void {
        // A share of 0.73 picks title 7, full health title 10.
        const title = ArrayUtils.loadValue(Math.floor(10 * this._top.friendPer), Lang.DUEL_WIN_TITLE);
        const panel = new BattleDuelWinPanel(() => this.handleQuit());
        this._result = panel;
        panel.initilize(title, this._gain, this._dropArr ?? []);
    }

    protected override countLoss(): void {
        // Must settle the loss here, since handleLose sends the score right afterwards. The panel
        // must also be in _result by then, or awaitScore could not hide its button.
        const { loss, rewards } = loseDuel(this.rival);
        const panel = new BattleDuelLosePanel(() => this.handleQuit());
        this._result = panel;
        panel.initilize(loss, rewards);
    }

    protected override submitScore(): Promise<boolean> {
        return DuelProxy.instance.submitScore();
    }

    override handleQuit(): void {
        // The buttons of both result panels lead here.
        void DuelProxy.instance.gotoScene(false);
    }

    override destroy(): void {
        super.destroy();
        for (const leaves of this.leaves) leaves.destroy();
        // Emptied so that a second call does not destroy the particles again.
        this.leaves = [];
    }
}

const isRanged = ({ baseInfo }: ArmyGameVO): boolean => row("role_skin", baseInfo.skinID).isFar;

/** The player and the rival, in the order of the camps. */
function sidesOf(rival: DuelRivalVO): readonly [Side, Side] {
    // Used by load and again by initilize, so the units created come from the same teams whose
    // pictures were loaded. The rival's lordVO must be present before the first of these calls.
    const { duelMain, duelFu, duelStance, vo } = LordProxy.instance;
    const { teamMain, teamFu, stance, lordVO } = rival;
    return [
        { main: duelMain, second: duelFu, stance: duelStance, lord: vo },
        { main: rival.switchTeam(teamMain), second: rival.switchTeam(teamFu), stance, lord: lordVO! },
    ];
}
