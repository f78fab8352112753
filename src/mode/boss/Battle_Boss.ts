/*
 * Runs a timed fight in which the damage dealt to the boss is added up and reported. After the
 * choice of heroes, both sides are placed and a tween scrolls to the boss; only `confirmStart`
 * then starts the clock and the fighting. `listenHP` sums the damage until the battle ends. Either
 * result sends the sum at once, and `leaveFor` sends it again if no answer has settled the matter.
 * Both ways share `_reported`, so the fight is counted at most once.
 */
import { Rectangle } from "pixi.js";
import { BattleManager } from "../../battle/BattleManager";
import type { BattleParam } from "../../battle/BattleParam";
import { BulletManager } from "../../battle/bullet/BulletManager";
import { ConstRole } from "../../battle/ConstRole";
import { BattleUtils } from "../../battle/factory/BattleUtils";
import { RoleFactory } from "../../battle/factory/RoleFactory";
import { CampManager } from "../../battle/manager/CampManager";
import { HeroManager } from "../../battle/manager/HeroManager";
import { LordManager } from "../../battle/manager/LordManager";
import { ManaManager } from "../../battle/manager/ManaManager";
import { PackManager } from "../../battle/manager/PackManager";
import { ScrollManager } from "../../battle/manager/ScrollManager";
import { SkillManager } from "../../battle/manager/SkillManager";
import { SkillPutManager } from "../../battle/manager/SkillPutManager";
import { SortManager } from "../../battle/manager/SortManager";
import type { BaseRole } from "../../battle/role/BaseRole";
import type { BattleHeroStatus } from "../../battle/role/BattleHeroStatus";
import { RoleEvent } from "../../battle/role/RoleEvent";
import { BattleBossPanel } from "../../battle/screen/BattleBossPanel";
import { WinNonePanel } from "../../battle/screen/WinNonePanel";
import { BattleRoleVO } from "../../battle/vo/BattleRoleVO";
import type { BattleVO } from "../../battle/vo/BattleVO";
import { Counter } from "../../config/ids/Counter";
import { Role } from "../../config/ids/Role";
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { Layers } from "../../core/Layers";
import { SceneManager } from "../../core/scene/SceneManager";
import { snum } from "../../core/snum";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { Ease } from "../../engine/Ease";
import { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import { Resources } from "../../engine/Resources";
import { Tween } from "../../engine/Tween";
import { SerBossProxy } from "../../model/boss/SerBossProxy";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { Boss_Battle_End_Req } from "../../net/req/rank/Boss_Battle_End_Req";
import { sendAside } from "../../net/sendAside";
import { saveAside } from "../../net/store/saveWhenLeft";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ShakeEffect } from "../../ui/effects/ShakeEffect";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { AModeBattle } from "../AModeBattle";
import { giveSkill } from "../fuben/giveSkill";
import { joinEnemy } from "../fuben/joinEnemy";
import { ModeText } from "../ModeText";
import { Base_Yao_Show_Wang } from "./Base_Yao_Show_Wang";
import { Boss_188 } from "./Boss_188";

const GROUND = "IMG_SERVER_BOSS_BG_jpg";
/**
 * Reaches from 10 to 1910 across and from 100 to 420 down, just inside the ground of 1920.
 */
const FIELD = new Rectangle(10, 100, 1900, 320);
const FIELD_WIDTH = 1920;
/**
 * Must not exceed the number of `PLACES`, which `placeFriend` reads by index without a fallback.
 */
const TEAM = 10;
const SECONDS = 120;
const BOSS = { x: 1500, y: 308 };
/** Start positions of the heroes in the order chosen. */
const PLACES = [
    [962, 230],
    [962, 343],
    [726, 172],
    [726, 286],
    [726, 401],
    [490, 224],
    [490, 337],
    [255, 166],
    [255, 280],
    [255, 395],
] as const;

/** Two minutes against the boss of the whole server: what counts is the damage. */
export class Battle_Boss extends AModeBattle<null> {
    private readonly _hurt = new snum();
    private readonly _bar = new BattleBossPanel();
    /**
     * Used for the attempt in `leaveFor`; the earlier one in `handleFinish` makes a request of its
     * own.
     */
    private readonly _end = new Boss_Battle_End_Req();
    private _boss: BaseRole | null = null;
    /** The day on which the fight began, and counts. */
    private readonly _day = String(TimeProxy.instance.record);
    /** The server has received the damage. */
    private _reported = false;

    /**
     * Replaces the inherited method, which would load the static `ground` that this mode does not
     * set.
     */
    static override async load(): Promise<void> {
        await Promise.all([Resources.loadFiles(GROUND), Resources.loadGroup(ConstData.SERBOSS.name)]);
    }

    constructor(param: BattleParam<null>) {
        super(param, "");
    }

    override initilize(): void {
        super.initilize();
        // A clone, so that changes to the battle's area cannot reach the constant.
        BattleManager.instance.rect = FIELD.clone();
        this.use(BulletManager.instance);
        this.use(CampManager.instance);
        this.use(HeroManager.instance, false);
        this.use(ManaManager.instance);
        this.use(LordManager.instance);
        this.use(PackManager.instance, true, true);
        this.use(ScrollManager.instance, this.room);
        this.use(SkillManager.instance);
        this.use(SkillPutManager.instance);
        this.use(SortManager.instance);
        ManaManager.instance.setFull(ConstRole.CAMP_FRIEND);
        // The player cannot drag the field before `confirmStart`, so that he does not disturb the
        // scrolling to the boss.
        ScrollManager.instance.drag?.setEnabled(false);
        BattleManager.instance.layer.bg.addChild(new Image(GROUND));
        // The title is there for the time left, which `showTime` writes into it; `false` leaves
        // out the button to quit.
        this.showTitle("", false);
        this.openChoose(TEAM);
    }

    /** How many pixels the field can scroll. */
    private get room(): number {
        // On a stage 960 wide this is 1920 - 960 = 960, so the tween ends at position -960, with
        // the right edge of the ground in view.
        return FIELD_WIDTH - Layers.sw;
    }

    /**
     * Replaces the inherited version without calling it, because the start is announced only after
     * the scrolling, in `confirmStart`.
     */
    protected override chooseCallback(heroes: readonly BattleHeroStatus[]): void {
        this._active = true;
        const buttons = this.showBar();
        // The bar has to exist already, as `addFriend` puts heroes on its buttons, but it stays
        // hidden until the fight starts.
        this._main?.setVisible(false);
        for (const { vo } of heroes) {
            const { x, y } = this.addFriend(vo, buttons);
            this.layoutArmy(vo, x, y);
        }
        for (const hero of this._friends) hero.changeStatus(ConstRole.AI_IDLE, true, true);
        BattleUtils.createPets(ConstRole.CAMP_FRIEND, LordProxy.instance.vo.pet.battleList, BattleManager.instance.rect_far);
        this.layoutBoss();
        SoundManager.audio.play("AUDIO_DUEL_WIND");
        // Takes five seconds in all: 1 of waiting, 2 of scrolling, 0.5 of rest, then the shake and
        // sound of the boss and 1.5 more before the start.
        Tween.get(ScrollManager.instance)
            .wait(1000)
            .to({ position: -this.room }, 2000, Ease.quadOut)
            .wait(500)
            .call(() => this.actBossShow())
            .wait(1500)
            .call(() => this.confirmStart());
    }

    /**
     * The first two heroes chosen stand furthest to the right, nearest to the boss.
     */
    protected override placeFriend(index: number): readonly [number, number] {
        return PLACES[index];
    }

    layoutArmy({ armyVO, armyNum }: HeroGameVO, x: number, y: number): void {
        for (let i = 0; i < armyNum.v; i++) {
            const soldier = RoleFactory.createArmy(ConstRole.CAMP_FRIEND, armyVO);
            // Scatters the soldiers to the left of and above their hero: for one at 962, 230 they
            // stand within 862 to 962 across and 180 to 230 down.
            soldier.setLocation(x - 100 + MathUtils.randomIntWithMax(0, 100), y - 50 + MathUtils.randomIntWithMax(0, 50));
            // Copied after `setLocation`, so that it holds the new place and not the one where the
            // soldier was created.
            soldier.move.backP.copyFrom(soldier.location);
            soldier.changeStatus(ConstRole.AI_IDLE);
        }
    }

    private layoutBoss(): void {
        const { curInfo, curHP } = SerBossProxy.instance;
        const boss = this.createBoss(new BattleRoleVO(curInfo.argData));
        joinEnemy(boss, BOSS.x, BOSS.y);
        // The boss goes on with the health that the proxy holds, in place of what the new
        // `BattleRoleVO` started with.
        boss.vo.curHP.setv(curHP.v);
        giveSkill(boss, curInfo.argData);
        boss.changeStatus(ConstRole.AI_IDLE, true, true);
        // Attached last, so that no change of health during the setup above can count as damage.
        boss.on(RoleEvent.UPDATE_HP, this.listenHP, this);
        this._boss = boss;
    }

    createBoss(vo: BattleVO): BaseRole {
        return vo.baseInfo.id === Role.SERVER_BOSS ? new Boss_188(vo) : new Base_Yao_Show_Wang(vo);
    }

    actBossShow(): void {
        ShakeEffect.create(true, 30, 2, 4);
        SoundManager.audio.play("AUDIO_SERBOSS");
    }

    confirmStart(): void {
        for (const role of CampManager.instance.list) role.changeStatus(ConstRole.AI_STAND, true, true);
        this._timer.start(SECONDS, this.onTimeout, this);
        // The boss exists by now, since `layoutBoss` runs before the tween that leads here.
        this._bar.initilize(this._boss!);
        this._main?.setVisible(true);
        ScrollManager.instance.drag?.setEnabled(true);
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_READY_BATTLE");
        EffectManager.addPopImage("IMG_WORD_KAIZHAN_png", Layers.hw, 0.5 * Layers.sh, Layers.topLayer);
        SoundManager.music.play("BGM_BATTLE_SECRET");
    }

    protected override overUpdate(): void {
        super.overUpdate();
        this.showTime(this._timer);
    }

    /** Adds up the damage; the last hit counts fully, even beyond the health left. */
    listenHP(change: number | null): void {
        // A change of -250 adds 250. Healing and null add nothing, and neither do hits after the
        // end, when the sum may already be on its way to the server.
        if (change !== null && change < 0 && !BattleManager.isEnd) this._hurt.add(-change);
    }

    /** Surviving until the time is up is a victory. */
    onTimeout(): void {
        this.setResult(true);
    }

    /** Shows the damage before the result. */
    showResult(next: () => void): void {
        // Both sides idle first, so that nobody goes on fighting behind the window.
        for (const camp of [ConstRole.CAMP_FRIEND, ConstRole.CAMP_ENEMY]) CampManager.instance.changeStatus(ConstRole.AI_IDLE, camp);
        ConfirmFrame.instance.create(Lang.load(ModeText.BOSS_DAMAGE, Ink.accent, this._hurt.v), next);
    }

    /** Reports the damage at once, so that it counts even if the page is closed now. */
    protected override handleFinish(): void {
        super.handleFinish();
        // Not awaited, so the result does not hang on the server's answer. Without acceptance
        // nothing is counted here, `_reported` stays false and `leaveFor` sends the damage again.
        void sendAside(new Boss_Battle_End_Req(), this._hurt.v).then(accepted => {
            if (accepted) this.countFight();
        });
    }

    protected override handleWin(): void {
        super.handleWin();
        ScrollManager.instance.handleWin(true);
    }

    protected override conclude(): void {
        // Created now but shown only after the damage window. As it is kept in `_win`, the
        // inherited `destroy` removes it even if it was never shown.
        this._win = new WinNonePanel(this.handleQuit, this);
        this.showResult(() => this._win?.show());
    }

    protected override handleLose(): void {
        // The enemies are set to their winning state by `showDefeat`, so that too waits for the
        // damage window.
        this.showResult(() => this.showDefeat());
    }

    override handleQuit(): void {
        this.leaveFor(() => void SerBossProxy.instance.gotoScene());
    }

    /** Reports the damage first if the first attempt failed. */
    override leaveFor(next: () => void): void {
        if (this._reported) {
            next();
            return;
        }
        const count = (): void => {
            this.countFight();
            next();
        };
        this._end.initCallback(count, this, why => {
            // A refusal is final: the player may leave, but the fight is not counted. After
            // another failure `_reported` stays false, so the next call sends again.
            if (why !== "refused") return;
            this._reported = true;
            next();
        });
        this._end.send(this._hurt.v);
    }

    private countFight(): void {
        // Both reports can be accepted if the player leaves before the first answer arrives; the
        // later answer then changes nothing.
        if (this._reported) return;
        this._reported = true;
        // A fight that began on day 12 and is accepted on day 13 must not touch the counters of
        // the new day. `_reported` is already set by then, so leaving is not held up.
        if (this._day !== String(TimeProxy.instance.record)) return;
        // The damage replaces the stored value, while the number of fights is added to.
        MarkProxy.instance.row(Counter.BOSS_DAMAGE).cur.setv(this._hurt.v);
        MarkProxy.instance.addValue(Counter.BOSS_FIGHTS);
        SceneManager.willSave = true;
        void saveAside();
    }

    override destroy(): void {
        // Removed before the inherited teardown, so that changes of health during it no longer
        // reach `listenHP`.
        this._boss?.off(RoleEvent.UPDATE_HP, this.listenHP, this);
        this._boss = null;
        super.destroy();
        this._bar.destroy();
        this._end.destroy();
    }
}
