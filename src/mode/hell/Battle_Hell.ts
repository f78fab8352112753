/*
 * Runs a tower floor on a field wider than the screen. Background and team data are loaded first;
 * then both sides are laid out idle, an optional dialog plays, the view scrolls to the enemies and
 * back, and only confirmStart wakes the units. The pieces share the main panel, which takes the
 * heroes, and the boss reference, which decides whether a health bar appears. Winning records the
 * floor, while losing costs the team loyalty.
 */
import { Rectangle } from "pixi.js";
import { BattleManager } from "../../battle/BattleManager";
import type { BattleParam } from "../../battle/BattleParam";
import { BulletManager } from "../../battle/bullet/BulletManager";
import { ConstRole } from "../../battle/ConstRole";
import { BattleUtils } from "../../battle/factory/BattleUtils";
import { RoleFactory } from "../../battle/factory/RoleFactory";
import { CampManager } from "../../battle/manager/CampManager";
import { LordManager } from "../../battle/manager/LordManager";
import { ManaManager } from "../../battle/manager/ManaManager";
import { PackManager } from "../../battle/manager/PackManager";
import { ScrollManager } from "../../battle/manager/ScrollManager";
import { SkillManager } from "../../battle/manager/SkillManager";
import { SkillPutManager } from "../../battle/manager/SkillPutManager";
import { SortManager } from "../../battle/manager/SortManager";
import type { BaseRole } from "../../battle/role/BaseRole";
import { BattleBossPanel } from "../../battle/screen/BattleBossPanel";
import { BattleFivePanel } from "../../battle/screen/BattleFivePanel";
import { BattleTitlePanel } from "../../battle/screen/BattleTitlePanel";
import { BattleRoleVO } from "../../battle/vo/BattleRoleVO";
import type { HellInforVO } from "../../config/campaign/HellInforVO";
import { DefineData } from "../../config/DefineData";
import { Setting } from "../../config/ids/Setting";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ease } from "../../engine/Ease";
import { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import { Resources } from "../../engine/Resources";
import { Tween } from "../../engine/Tween";
import { WinHellPanel } from "../../lobby/hell/WinHellPanel";
import { GuideManager } from "../../mission/guide/GuideManager";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { OptionProxy } from "../../model/option/OptionProxy";
import { HellProxy } from "../../model/unlock/HellProxy";
import { winFloor } from "../../model/unlock/winFloor";
import { EffectManager } from "../../ui/effects/EffectManager";
import { TopTextEffect } from "../../ui/effects/TopTextEffect";
import { DialogFrame } from "../../ui/frames/DialogFrame";
import { AModeBattle } from "../AModeBattle";
import { fetchTeams } from "../duel/fetchTeams";
import { ModeText } from "../ModeText";
import { BattleHellParam } from "./BattleHellParam";
import { HellPausePanel } from "./HellPausePanel";

const WIDTH = 1440;
/** Soldiers stand four in a column. */
const COLUMN = 4;
/**
 * Pixels between neighbouring soldiers: x from column to column, y within a column.
 */
const GAP = { x: 30, y: 25 };
/** Start of each section of the track in seconds. A random one is played, as a floor is much shorter than the track. */
const SECTIONS = [0, 7.06, 21.18, 35.29, 49.41, 56.47];

/** The fight for one floor of the tower: the hell team against the floor's formation. */
export class Battle_Hell extends AModeBattle<HellInforVO> {
    protected readonly _info: HellInforVO;
    /**
     * Set by layoutEnemies only when a single unit's record is marked as boss; otherwise it stays
     * null and no health bar is started.
     */
    protected _boss: BaseRole | null = null;
    private readonly _bar = new BattleBossPanel();
    private _pause: HellPausePanel | null = null;

    /** Loads background and team before the battle is shown. */
    static override async load({ data }: BattleParam<HellInforVO>): Promise<void> {
        // An id without a hero adds nothing to the list, so empty places in the team do no harm
        // here.
        const team = HellProxy.instance.teamList.flatMap(id => LordProxy.instance.vo.hero.getVO(id) ?? []);
        await Promise.all([Resources.loadFiles(fieldOf(data)), fetchTeams(team, true)]);
    }

    constructor(param: BattleParam<HellInforVO>) {
        super(param, "", 2);
        this._info = param.data;
    }

    override initilize(): void {
        super.initilize();
        this._active = true;
        this.setField(0, 130, WIDTH, 320);
        this.use(BulletManager.instance);
        this.use(CampManager.instance);
        this.use(ManaManager.instance);
        this.use(LordManager.instance);
        this.use(PackManager.instance, true, true);
        this.use(SkillManager.instance);
        this.use(SkillPutManager.instance);
        // The view can move by the part of the field that doesn't fit: 480 pixels on a screen 960
        // wide.
        this.use(ScrollManager.instance, WIDTH - Layers.sw);
        this.use(SortManager.instance);
        ManaManager.instance.setFull(ConstRole.CAMP_FRIEND);
        ManaManager.instance.setFull(ConstRole.CAMP_ENEMY);
        BattleManager.instance.layer.bg.addChild(new Image(fieldOf(this._info)));

        this._title = new BattleTitlePanel(this, this.handleOption, this);
        this._title.initilize(Lang.load(ModeText.HELL_FLOOR, null, this._info.id));
        this._title.setVisible(false);
        // Must exist before layoutFriend, as addHero puts each hero into its group. Like the title
        // it stays hidden until the fight starts.
        this._main = new BattleFivePanel();
        this._main.show();
        this._main.setVisible(false);

        this.layoutFriend();
        const pets = LordProxy.instance.vo.pet.battleList;
        // The pets begin at x 440, just ahead of the front soldiers at 289 + 120 = 409.
        BattleUtils.createPets(ConstRole.CAMP_FRIEND, pets, new Rectangle(440, 180, 100, 260), ConstRole.AI_IDLE);
        this.layoutEnemies();
        EventManager.addListener(EventName.REFERSH_OPTION, this.refreshOption, this);
        SoundManager.audio.play("AUDIO_DUEL_WIND");
        if (this._info.dialogID > 0) DialogFrame.instance.create(this._info.dialogID, this.showScroll, this, 0);
        else this.showScroll();
    }

    /** Scrolls to the enemies, and then to the middle. */
    showScroll(): void {
        // The dialog calls this method later, and the battle may be over by then.
        if (BattleManager.isEnd) return;
        const scroll = ScrollManager.instance;
        const size = WIDTH - Layers.sw;
        // Keeps the player from dragging the view while the tween moves it; confirmStart allows it
        // again.
        scroll.drag?.setEnabled(false);
        // Takes three seconds in all. With 480 pixels to scroll, the position goes to -480 and
        // then back to -240.
        Tween.get(scroll)
            .wait(500)
            .to({ position: -size }, 1000, Ease.quadOut)
            .wait(500)
            .to({ position: -0.5 * size }, 1000, Ease.quadOut)
            .call(() => this.confirmStart());
    }

    confirmStart(): void {
        // Both camps have been idle since the layout, so they start to fight together.
        for (const camp of [ConstRole.CAMP_FRIEND, ConstRole.CAMP_ENEMY]) CampManager.instance.changeStatus(ConstRole.AI_STAND, camp);
        this._title?.setVisible(true);
        this._main?.setVisible(true);
        if (this._boss) this._bar.initilize(this._boss);
        ScrollManager.instance.drag?.setEnabled(true);
        EffectManager.addPopImage("IMG_WORD_KAIZHAN_png", Layers.hw, Layers.hh, Layers.topLayer);
        // The floor's id picks the section, so a floor has the same music each time: floor 7 gives
        // 7 % 6 = 1 and starts at 7.06 seconds.
        SoundManager.music.play("BGM_BATTLE0", SECTIONS[this._info.id % SECTIONS.length]);
    }

    override layoutEnemies(): void {
        // A floor without a list gets no enemies.
        for (const { index, roleID, amount } of this._info.layoutList ?? []) {
            // The index must lie from 0 to 8, the places that enemyPos has.
            const [x, y] = BattleHellParam.enemyPos[index];
            const record = this._info.getArg(roleID.v)!;
            const add = (left: number, top: number): BaseRole =>
                RoleFactory.createRole(ConstRole.CAMP_ENEMY, new BattleRoleVO(record), left, top, ConstRole.AI_IDLE);
            if (amount.v > 1) {
                // Fills column after column: the sixth soldier of the block at 1055, 150 has i =
                // 5, so column 1 and row 1, and stands at 1085, 175.
                for (let i = 0; i < amount.v; i++) add(x + GAP.x * Math.floor(i / COLUMN), y + GAP.y * (i % COLUMN));
                continue;
            }
            // A unit that comes alone is moved into its block, from 1055, 243 to 1195, 283.
            const leader = add(x + 140, y + 40);
            if (record.isBoss) this._boss = leader;
        }
    }

    /** A hero who refuses leaves his place empty. */
    layoutFriend(): void {
        BattleHellParam.friendPos.forEach(([x, y], place) => {
            // The position in the team decides the place on the field, so a gap isn't closed by
            // the heroes after it.
            const hero = LordProxy.instance.vo.hero.getVO(HellProxy.instance.teamList[place]);
            if (!hero) return;
            if (HeroProxy.instance.checkRefuse(hero))
                TopTextEffect.instance.create(Lang.load(ModeText.HERO_REFUSES, null, hero.roleInfo.name), Ink.lack);
            else this.addHero(hero, x, y);
        });
    }

    private addHero(hero: HeroGameVO, x: number, y: number): void {
        // The shift of 40 puts the hero about level with the middle of his soldiers, whose rows
        // lie 0 to 75 below y.
        const role = RoleFactory.createHero(ConstRole.CAMP_FRIEND, hero, x, y + 40);
        role.changeStatus(ConstRole.AI_IDLE);
        // Only the state at the start; refreshOption applies later changes of the setting.
        role.skill.open_auto = OptionProxy.instance.isOpen(Setting.HELL_AUTO_SKILLS);
        this._main!.heroGroup.addHero(role);
        for (let i = 0; i < hero.armyNum.v; i++) {
            const soldier = RoleFactory.createArmy(ConstRole.CAMP_FRIEND, hero.armyVO);
            // The first column is the one furthest ahead and later ones fall back towards the
            // hero: from x 289 the first four stand at 409 and the fifth at 379.
            soldier.setLocation(x + BattleHellParam.rectW - GAP.x * Math.floor(i / COLUMN), y + GAP.y * (i % COLUMN));
            // Makes the starting place the soldier's return point as well.
            soldier.move.backP.set(soldier.x, soldier.y);
            soldier.changeStatus(ConstRole.AI_IDLE);
        }
    }

    protected override get isLost(): boolean {
        return CampManager.instance.isCampDead(ConstRole.CAMP_FRIEND);
    }

    protected override handleFinish(): void {
        super.handleFinish();
        ScrollManager.instance.stop();
    }

    /** `hold` delays the level-up messages until the victory panel is closed. */
    protected override handleWin(): void {
        super.handleWin();
        // Comes before winFloor, so that messages caused by recording the floor are already held
        // back.
        TopTextEffect.instance.hold();
        winFloor(this._info);
    }

    protected override conclude(): void {
        const panel = new WinHellPanel(this);
        this._win = panel;
        panel.initilize(this._info);
    }

    override handleWinQuit(): void {
        GuideManager.instance.checkHell(this._info.id);
    }

    protected override handleLose(): void {
        const loss = DefineData.DEFAULT_LOYAL.v;
        // Goes through the whole team, so a hero who refused to fight loses loyalty too; ids
        // without a hero are skipped.
        for (const id of HellProxy.instance.teamList) {
            const hero = LordProxy.instance.vo.hero.getVO(id);
            if (hero) HeroProxy.instance.changeLoyal(hero.curLoyal, -loss);
        }
        TopTextEffect.instance.create(Lang.load(ModeText.TEAM_LOYALTY_LOST, null, loss), Ink.lack, null);
        this.showDefeat();
    }

    override handleQuit(): void {
        void SceneManager.instance.create(SceneID.HELL, null, true);
    }

    override handleOption(): void {
        // Built on first use and then shown again, which is why destroy has to allow for its
        // absence.
        this._pause ??= new HellPausePanel(this);
        this._pause.show();
    }

    refreshOption(): void {
        const auto = OptionProxy.instance.isOpen(Setting.HELL_AUTO_SKILLS);
        // Reaches the heroes already on the field, so the setting takes effect in the middle of a
        // fight.
        for (const hero of CampManager.instance.friendHero) hero.skill.open_auto = auto;
    }

    override destroy(): void {
        super.destroy();
        // Has to match the method and context given in initilize.
        EventManager.removeListener(EventName.REFERSH_OPTION, this.refreshOption, this);
        this._bar.destroy();
        this._pause?.destroy();
        this._boss = null;
    }
}

/**
 * Used for loading and for display alike, so both name the same picture: a bgID of 3 gives
 * BATTLE_BG3_jpg.
 */
const fieldOf = ({ bgID }: HellInforVO): string => `BATTLE_BG${bgID}_jpg`;
