/*
 * Stages the fight against an area's tower boss, which begins as a gray statue. A tap runs wake,
 * which swaps the statue for an idle boss and sets a lock; the timer then calls choose, which
 * lifts the lock and opens the choice of the team. Once layoutEnemies sets the boss free,
 * `_placed` turns true and the battle can be won or lost. Victory grants the tower's rewards and
 * lets a stone rise, and in the first tower a dialogue precedes the base class's win handling.
 */
import type { Container } from "pixi.js";
import { Rectangle } from "pixi.js";
import { BattleManager } from "../../battle/BattleManager";
import type { BattleParam } from "../../battle/BattleParam";
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import { HeroManager } from "../../battle/manager/HeroManager";
import { ManaManager } from "../../battle/manager/ManaManager";
import { SkillManaType } from "../../battle/role/SkillManaType";
import { BattleBossPanel } from "../../battle/screen/BattleBossPanel";
import { BattleRoleVO } from "../../battle/vo/BattleRoleVO";
import { Dialog } from "../../config/ids/Dialog";
import { Area } from "../../config/ids/Mission";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { Layers } from "../../core/Layers";
import { AssetDict } from "../../core/load/AssetDict";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { Ink } from "../../engine/inks";
import { MovieClip } from "../../engine/MovieClip";
import { Resources } from "../../engine/Resources";
import { Tween } from "../../engine/Tween";
import type { AreaVO } from "../../model/campaign/AreaVO";
import { takeOnce } from "../../model/takeOnce";
import { EffectManager } from "../../ui/effects/EffectManager";
import { DialogFrame } from "../../ui/frames/DialogFrame";
import { AModeBattle } from "../AModeBattle";
import { giveSkill } from "../fuben/giveSkill";
import { ModeText } from "../ModeText";
import { BossTower } from "./BossTower";

const GROUND = "BATTLE_SECRET_TOWER_BG_jpg";
/**
 * Shared by statue and boss, so that the boss appears exactly where the statue stood.
 */
const FLOOR = 330;
/** The dialogues of the first tower. */
const FIRST = { area: Area.FIRST, before: Dialog.FIRST_TOWER, after: Dialog.FIRST_TOWER_WON };

/** The signal tower of an area: whoever touches the statue wakes its boss. */
export class Battle_Tower extends AModeBattle<AreaVO> {
    protected override open_late_skill = false;
    private readonly _area: AreaVO;
    private readonly _bar = new BattleBossPanel();
    private _statue: MovieClip | null = null;
    private _boss: BossTower | null = null;
    private _stone: MovieClip | null = null;
    /** The heroes are on the field. */
    private _placed = false;

    /** Loads the statue too, as the player has to tap it to start the fight. */
    static override async load({ data }: BattleParam<AreaVO>): Promise<void> {
        await Resources.loadFiles(GROUND, `ROLE_SKIN${skinOf(data)}_png`);
    }

    constructor(param: BattleParam<AreaVO>) {
        super(param, "BGM_SECRET", 3);
        this._area = param.data;
    }

    override initilize(): void {
        super.initilize();
        this.setField(50, 142, Math.floor(860 * Layers.scaleX), 220);
        this.useStandard();
        ManaManager.instance.setFull(ConstRole.CAMP_ENEMY);
        this.showGround(GROUND);
        this.showTitle(Lang.load(ModeText.SIGNAL_TOWER), false);
        this.addStatue();
        if (this.isFirst) DialogFrame.instance.create(FIRST.before, null, null, 0);
        // After this isWon and isLost still answer false, until layoutEnemies sets `_placed`.
        this._active = true;
    }

    private get isFirst(): boolean {
        // The comparison is not an equality, so an area with an id below the first one gets the
        // dialogues too.
        return this._area.baseInfo.id <= FIRST.area;
    }

    private addStatue(): void {
        const skinID = skinOf(this._area);
        const { width, height } = row("role_skin", skinID);
        const statue = new MovieClip(AssetDict.getRoleFrame(skinID, "stand0"));
        statue.position.set(Layers.hw, FLOOR);
        statue.scale.x = -1;
        FilterUtils.gray(statue, true);
        statue.eventMode = "static";
        // The rectangle is in the statue's own coordinates and reaches up from its origin: a skin
        // of 100 by 160 is tapped from x -50 to 50 and y -160 to 0. Being symmetric, it is
        // unaffected by the mirrored scale.
        statue.hitArea = new Rectangle(-width / 2, -height, width, height);
        // Registered with once, as each run of wake adds another boss.
        statue.once("pointertap", this.wake, this);
        BattleManager.instance.layer.obj.addChild(statue);
        this._statue = statue;
    }

    private wake(): void {
        // The lock is held in the name of this battle and stays until choose lifts it with the
        // same key, so the timer's callback has to run.
        Layers.setLock(true, this);
        EffectManager.addScreenColor(Ink.plain, 1500, "AUDIO_TRANS");
        const { bossArg } = this._area.baseInfo;
        const boss = new BossTower(ConstRole.CAMP_ENEMY, new BattleRoleVO(bossArg!));
        boss.setLocation(Layers.hw, FLOOR);
        CampManager.instance.add(boss);
        // The boss waits idle while the player picks a team; layoutEnemies switches it to
        // AI_STAND.
        boss.changeStatus(ConstRole.AI_IDLE);
        giveSkill(boss, bossArg!);
        boss.skill.setAuto(SkillManaType.SHARE);
        this._boss = boss;
        this._bar.initilize(boss);
        this.removeStatue();
        this._timer.start(1, this.choose, this);
        SoundManager.music.play("BGM_BATTLE_SECRET");
    }

    private choose(): void {
        Layers.setLock(false, this);
        this._title?.showButton(true);
        this.showBar();
        this.openChoose(this._area.baseInfo.towerTeam);
    }

    protected override placeFriend(): [number, number] {
        const { rect } = BattleManager.instance;
        return [MathUtils.randRectX(rect), MathUtils.randRectY(rect)];
    }

    protected override layoutEnemies(): void {
        // The boss has existed since wake, so nothing is created here; a call before wake would
        // fail on the null `_boss`.
        this._boss!.changeStatus(ConstRole.AI_STAND);
        this._placed = true;
    }

    protected override get isWon(): boolean {
        // Before the team is placed the camps are not complete, so their state must not decide the
        // battle yet.
        return this._placed && super.isWon;
    }

    protected override get isLost(): boolean {
        return this._placed && CampManager.instance.isCampDead(ConstRole.CAMP_FRIEND);
    }

    /** Grants the reward before the animation of the stone, during which the player may leave. */
    protected override handleWin(): void {
        this._dropArr = this._area.baseInfo.towerRewards;
        takeOnce(this._area.statusTower, this._dropArr, false);
        this.addStone();
        // In the first tower the base class's handling waits for the dialogue's callback;
        // elsewhere it runs at once. The arrow function keeps `super` usable inside the callback.
        if (this.isFirst) DialogFrame.instance.create(FIRST.after, () => super.handleWin(), null, 0);
        else super.handleWin();
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_BOSS_DEAD");
    }

    /** Shows a stone that rises out of the dead boss. */
    private addStone(): void {
        const stone = new MovieClip(AssetDict.getAni("SEQ_RUNE_STONE"));
        Layers.stand(stone, 480, Layers.hh);
        stone.alpha = 0;
        stone.play();
        // The stone hangs on popLayer, not on the battle's object layer like the statue; destroy
        // removes it through `_stone`.
        Layers.popLayer.addChild(stone);
        Tween.get<Container>(stone).to({ y: 0.3 * Layers.sh, alpha: 1 }, 2000);
        this._stone = stone;
    }

    protected override handleLose(): void {
        HeroManager.instance.handleLose();
        this.showDefeat(2);
    }

    override handleQuit(): void {
        void SceneManager.instance.create(SceneID.WORLD, null, true);
    }

    private removeStatue(): void {
        this._statue?.removeFromParent();
        this._statue = null;
    }

    override destroy(): void {
        super.destroy();
        this.removeStatue();
        // The player can leave while the stone is still rising, and the tween would go on moving a
        // removed stone.
        if (this._stone) Tween.removeTweens(this._stone);
        this._stone?.removeFromParent();
        this._bar.destroy();
        this._boss = this._stone = null;
    }
}

/**
 * Both load and addStatue get the skin from here, so the statue's image is the one that was
 * loaded. The area must have a bossArg, or loading already fails.
 */
const skinOf = ({ baseInfo }: AreaVO): number => row("role", baseInfo.bossArg!.id).skinID;
