/*
 * Runs a battle fought from barracks: it sets up the managers and panels, updates them, and
 * decides when the loss of heroes means defeat. `initilize` leaves `wave` to the subclass, which
 * must set it before the first update, since `overUpdate` and `destroy` use it unchecked. Heroes
 * come and go through two events: an added hero closes the countdown and fills the panels, a death
 * may open the countdown or end the battle. `handleFinish` stops the running parts, and `destroy`
 * later removes listeners and panels.
 */
import { ABattle } from "../battle/ABattle";
import { BattleManager } from "../battle/BattleManager";
import { BulletManager } from "../battle/bullet/BulletManager";
import { ConstRole } from "../battle/ConstRole";
import { BattleUtils } from "../battle/factory/BattleUtils";
import { GatherManager } from "../battle/gather/GatherManager";
import { CampManager } from "../battle/manager/CampManager";
import { HeroManager } from "../battle/manager/HeroManager";
import { LordManager } from "../battle/manager/LordManager";
import { ManaManager } from "../battle/manager/ManaManager";
import { PackManager } from "../battle/manager/PackManager";
import { ScrollManager } from "../battle/manager/ScrollManager";
import { SkillManager } from "../battle/manager/SkillManager";
import { SkillPutManager } from "../battle/manager/SkillPutManager";
import { SortManager } from "../battle/manager/SortManager";
import { BattleBossPanel } from "../battle/screen/BattleBossPanel";
import { BattleFivePanel } from "../battle/screen/BattleFivePanel";
import { BattleGatherPanel } from "../battle/screen/BattleGatherPanel";
import { LosePanel } from "../battle/screen/LosePanel";
import { HonorGoal } from "../config/ids/Progress";
import { ConstData } from "../core/ConstData";
import { EventManager, type GameEvent } from "../core/EventManager";
import { EventName } from "../core/EventName";
import { Layers } from "../core/Layers";
import type { BasePanel } from "../core/panel/BasePanel";
import { SoundManager } from "../core/sound/SoundManager";
import { Image } from "../engine/Image";
import type { StageVO } from "../model/campaign/StageVO";
import { type Victory, winStage } from "../model/campaign/winStage";
import { LordProxy } from "../model/lord/LordProxy";
import { HonorProxy } from "../model/task/HonorProxy";
import { TopTextEffect } from "../ui/effects/TopTextEffect";
import { BarrackHandler } from "./barrack/BarrackHandler";
import type { PlacedHero } from "./barrack/PlacedHero";
import { BattleCountPanel } from "./screen/BattleCountPanel";
import type { BattleOrderPanel } from "./screen/BattleOrderPanel";
import type { StarHandler } from "./star/StarHandler";

/** The bar at the top of the screen. */
interface TopBar extends BasePanel {
    readonly order: BattleOrderPanel;
    /** Called when the battle has its result. */
    clean(): void;
}

/** A battle of barracks: heroes and soldiers come from the left, enemies from the right. */
export abstract class ABarrackBattle<Data = unknown> extends ABattle<Data> {
    barrack!: BarrackHandler;
    /** Spawns the enemies. */
    wave!: { update(): void; destroy(): void };
    main!: TopBar;
    /** The conditions for stars; null when there are none to win. */
    star: StarHandler | null = null;
    gather!: BattleGatherPanel;
    five!: BattleFivePanel;
    protected _boss!: BattleBossPanel;
    protected _count!: BattleCountPanel;
    protected _lose: LosePanel | null = null;

    /**
     * Registers the managers first, then builds the barracks and panels that work with them. A
     * subclass that overrides this must call it before touching `barrack`, `main` or `five`.
     */
    override initilize(): void {
        super.initilize();
        this.use(BulletManager.instance);
        this.use(CampManager.instance);
        this.use(GatherManager.instance);
        this.use(HeroManager.instance);
        this.use(ManaManager.instance);
        this.use(LordManager.instance);
        this.use(PackManager.instance, true, true);
        // The distance is two design widths less the width in `Layers.sw`: with a design width of
        // 1000 and an `sw` of 1200 it would be 800. A wider screen leaves less to scroll.
        this.use(ScrollManager.instance, 2 * ConstData.DESIGN_WIDTH - Layers.sw);
        this.use(SkillManager.instance);
        this.use(SkillPutManager.instance);
        this.use(SortManager.instance);
        ManaManager.instance.setFull(ConstRole.CAMP_FRIEND);
        ManaManager.instance.setFull(ConstRole.CAMP_ENEMY);

        this.barrack = new BarrackHandler();
        this.createEnemyTown();
        this.main = this.newMain();
        this.main.show();
        this.gather = new BattleGatherPanel();
        this.five = new BattleFivePanel();
        this.five.show();
        this._boss = new BattleBossPanel();
        // Built now but not shown; `onHeroDead` opens it when it is needed.
        this._count = new BattleCountPanel(this);
        BattleUtils.createPets(ConstRole.CAMP_FRIEND, LordProxy.instance.vo.pet.battleList, BattleManager.instance.rect_near);

        // The function and `this` together identify a listener, so `destroy` has to pass the same
        // pair.
        EventManager.addListener(EventName.BARRACK_HERO_ADD, this.onHeroAdd, this);
        EventManager.addListener(EventName.BARRACK_HERO_DEAD, this.onHeroDead, this);
    }

    protected abstract newMain(): TopBar;

    protected get townKey(): string {
        return "BATTLE_ENEMY_TOWN1_png";
    }

    /**
     * Uses `townKey`, so a subclass can change the picture by overriding that getter alone, or the
     * whole town by overriding this method.
     */
    protected createEnemyTown(): void {
        const town = new Image(this.townKey);
        town.position.set(1706, 94);
        BattleManager.instance.layer.bg.addChild(town);
    }

    protected override overUpdate(): void {
        super.overUpdate();
        this.wave.update();
        this.barrack.update();
        this.gather.update();
        this.five.update();
    }

    /** When the last hero has died, the player has ten seconds to send another; without another the battle is lost. */
    protected onHeroDead(): void {
        // A death matters here only while the battle is undecided and no other hero is alive.
        if (BattleManager.isEnd || this.barrack.hasAliveHero) return;
        // Both must hold: a barrack with room and a hero who can still be sent. If either is
        // lacking, waiting would change nothing and the battle is lost at once.
        if (this.barrack.hasFree && HeroManager.instance.hasFree) this._count.show();
        else this.setResult(false);
    }

    protected onHeroAdd({ data: heroes }: GameEvent<readonly PlacedHero[]>): void {
        // The new hero answers the countdown, which would otherwise go on although someone is
        // fighting again.
        if (this._count.isOpen) this._count.close();
        for (const { hero, index } of heroes) {
            // `index` picks the slot in the panel, so the heroes may arrive in any order and in
            // groups of any size.
            this.five.heroGroup.getItem(index).data = hero;
            this.main.order.addHero(hero);
        }
    }

    /** Grants all rewards of the victory. `hold` delays the level-up messages until the victory panel is closed. */
    protected winStage(stage: StageVO): Victory {
        ScrollManager.instance.handleWin(stage.isLarge);
        // Stars are added before `winStage` below runs, so the stage already has them when the
        // victory is worked out. With `star` null the stage keeps the stars it has.
        if (this.star) stage.addStar(this.star.countStarNum());
        // A large stage must have a `dropInfo`: the `!` is gone at run time, and null would throw
        // here.
        if (stage.isLarge) this.addDropReward(stage.baseInfo.dropInfo!.countReward());
        TopTextEffect.instance.hold();
        // The bare name is the imported function, not this method, so there is no recursion.
        return winStage(stage, this.barrack.heroList);
    }

    /**
     * Counts the defeat, sets the two camps to their closing statuses and shows the panel. The
     * panel is kept in `_lose` so that `destroy` can take it down.
     */
    protected override handleLose(): void {
        HonorProxy.instance.addProcess(HonorGoal.BATTLE_LOST);
        HeroManager.instance.handleLose();
        CampManager.instance.changeStatus(ConstRole.AI_IDLE, ConstRole.CAMP_FRIEND);
        CampManager.instance.changeStatus(ConstRole.AI_WIN, ConstRole.CAMP_ENEMY);
        this._lose = new LosePanel(this);
        this._lose.initilize(1, true);
        SoundManager.audio.play("AUDIO_LOSE");
    }

    /**
     * Stops and hides the parts but destroys none of them, because the result panels still appear
     * over this battle.
     */
    protected override handleFinish(): void {
        super.handleFinish();
        GatherManager.instance.stop();
        ScrollManager.instance.stop();
        SkillPutManager.instance.stop();
        SoundManager.music.stop();
        this.barrack.stop();
        this.main.clean();
        this._boss.close();
        this._count.close();
        this.five.setVisible(false);
        this.gather.visible = false;
    }

    override destroy(): void {
        super.destroy();
        EventManager.removeListener(EventName.BARRACK_HERO_ADD, this.onHeroAdd, this);
        EventManager.removeListener(EventName.BARRACK_HERO_DEAD, this.onHeroDead, this);
        // None of the seven is checked for null, so `destroy` needs a finished `initilize` and a
        // `wave` from the subclass. `_lose` exists only after a defeat and is therefore checked.
        for (const part of [this.barrack, this.wave, this.main, this.gather, this.five, this._boss, this._count]) part.destroy();
        this._lose?.destroy();
    }
}
