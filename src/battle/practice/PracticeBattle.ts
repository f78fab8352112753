/*
 * Runs a fight described by a PracticeSetup. The managers are set up first, then the units are
 * placed at random points on their own side, their health is scaled and the battle becomes active.
 * Each step advances the clock and looks for a camp with nobody alive; the first one found decides
 * the result. Afterwards the screen parts are still stepped, but the time and the winner stay
 * fixed.
 */
import { Rectangle } from "pixi.js";
import type { ArgData } from "../../config/ArgData";
import type { Hero } from "../../config/ids/Hero";
import { GameCore } from "../../core/GameCore";
import type { IRender } from "../../core/IRender";
import { Location } from "../../core/scene/Location";
import { MathUtils } from "../../core/utils/MathUtils";
import { MissionProxy } from "../../model/campaign/MissionProxy";
import { HeroGameVO } from "../../model/hero/HeroGameVO";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { LordVO } from "../../model/lord/LordVO";
import { RealmProxy } from "../../model/realm/RealmProxy";
import { ABattle } from "../ABattle";
import { BattleManager } from "../BattleManager";
import { BulletManager } from "../bullet/BulletManager";
import { ConstRole } from "../ConstRole";
import { RoleFactory } from "../factory/RoleFactory";
import { CampManager } from "../manager/CampManager";
import { LordManager } from "../manager/LordManager";
import { ManaManager } from "../manager/ManaManager";
import { SkillManager } from "../manager/SkillManager";
import { SortManager } from "../manager/SortManager";
import { SkillManaType } from "../role/SkillManaType";
import { BattleRoleVO } from "../vo/BattleRoleVO";
import type { PracticeEntry, PracticeSetup } from "./PracticeSetup";

/** A fight between any units on an empty field, for those who make and tune them. */
export class PracticeBattle extends ABattle<PracticeSetup> {
    /** Battle time so far. */
    seconds = 0;
    /** The camp that is left. */
    winner: number | null = null;
    /** Stepped with the battle, such as its buttons. */
    readonly screen: IRender[] = [];
    /**
     * Sum of the maximum health of each camp at the start, indexed by camp number.
     */
    private readonly health = [0, 0];

    constructor(private readonly setup: PracticeSetup) {
        super({ location: Location.MISSION, data: setup });
    }

    override initilize(): void {
        super.initilize();
        this.use(BulletManager.instance);
        this.use(CampManager.instance);
        this.use(ManaManager.instance);
        // The enemy needs a lord too, because newHero passes the camp's entry on without a null
        // check.
        this.use(LordManager.instance, new LordVO());
        this.use(SkillManager.instance);
        this.use(SortManager.instance);
        // Has to follow the set-up of ManaManager, which leaves both pools at zero.
        for (const camp of [ConstRole.CAMP_FRIEND, ConstRole.CAMP_ENEMY]) ManaManager.instance.setFull(camp);
        this.place();
        for (const { camp, vo } of CampManager.instance.list) {
            vo.setHP(this.setup.health * vo.maxHP.v);
            // Counted once here, so units that join later add to the living health in healthOf but
            // not to its divisor.
            this.health[camp] += vo.maxHP.v;
        }
        this._active = true;
    }

    override update(): void {
        // Speeds the fight up by running whole steps, so each step still counts one DELTA. A speed
        // of 2 runs two steps per call, 1.5 also runs two, and 0 halts the battle.
        for (let i = 0; i < this.setup.speed; i++) super.update();
    }

    protected override overUpdate(): void {
        super.overUpdate();
        for (const part of this.screen) part.update();
        if (this.winner !== null) return;
        this.seconds += GameCore.DELTA;
        // The player's camp is looked at first, so if both fall in the same step, it is the loser.
        // A camp that never had units counts as dead from the first step.
        const loser = [ConstRole.CAMP_FRIEND, ConstRole.CAMP_ENEMY].find(camp => CampManager.instance.isCampDead(camp));
        if (loser === undefined) return;
        // The camps are numbered 0 and 1, so this is the other one.
        this.winner = 1 - loser;
        this.setResult(loser === ConstRole.CAMP_ENEMY);
    }

    /** The share of its health that a camp has left. */
    healthOf(camp: number): number {
        const living = CampManager.instance.getList(camp).filter(role => !role.isDead);
        // Two units with a maximum of 500 each, one fallen and one at 250, give 0.25. The 1 avoids
        // a division by zero for a camp that started empty.
        return living.reduce((sum, { vo }) => sum + vo.curHP.v, 0) / (this.health[camp] || 1);
    }

    private place(): void {
        const { hero, army, enemy, skill } = this.setup;
        for (const entry of hero) this.each(ConstRole.CAMP_FRIEND, entry, (x, y) => this.addHero(ConstRole.CAMP_FRIEND, entry, x, y));
        for (const entry of army) this.each(ConstRole.CAMP_FRIEND, entry, (x, y) => this.addSoldier(ConstRole.CAMP_FRIEND, entry, x, y));
        for (const entry of enemy) this.each(ConstRole.CAMP_ENEMY, entry, (x, y) => this.addEnemy(entry, x, y));
        // Runs after the placing, as it needs the heroes on the field. Soldiers and enemy heroes
        // get none of these skills.
        for (const role of CampManager.instance.friendHero)
            for (const { id, level } of skill) role.skill.create(id, level || this.setup.level);
    }

    /** Each side has its third of the field. */
    private each(camp: number, { count }: PracticeEntry, add: (x: number, y: number) => void): void {
        const { rect } = BattleManager.instance;
        const third = rect.width / 3;
        // On a field 1500 wide starting at 0, our side is 0 to 500 and the enemy's 1000 to 1500;
        // the middle stays free.
        const side = new Rectangle(rect.x + (camp === ConstRole.CAMP_FRIEND ? 0 : 2 * third), rect.y, third, rect.height);
        for (let i = 0; i < count; i++) add(MathUtils.randRectX(side), MathUtils.randRectY(side));
    }

    private addHero(camp: number, entry: PracticeEntry, x: number, y: number): void {
        const role = RoleFactory.createHero(camp, this.newHero(camp, entry.id, entry.level), x, y);
        role.skill.setAuto(SkillManaType.SHARE);
    }

    /** Soldiers are as strong as the level of a hero who leads them. */
    private addSoldier(camp: number, { id, level }: PracticeEntry, x: number, y: number): void {
        // The first hero in the configuration with this armyID serves as leader. He is only built
        // to give the soldiers their values and does not enter the field.
        const leader = HeroProxy.instance.configs.find(row => row.armyID === id);
        if (!leader) throw new Error(`no hero leads ${id}`);
        const role = RoleFactory.createArmy(camp, this.newHero(camp, leader.id, level).armyVO);
        // createArmy takes no position, so the point is set here, for `backP` as well.
        role.setLocation(x, y);
        role.move.backP.set(x, y);
        role.changeStatus(ConstRole.AI_STAND);
    }

    private addEnemy(entry: PracticeEntry, x: number, y: number): void {
        // A mission record wins over a hero or soldier with the same id. The unit is then built
        // from the record alone, and a level in the entry has no effect.
        const record = this.recordOf(entry.id);
        if (record) RoleFactory.createRole(ConstRole.CAMP_ENEMY, new BattleRoleVO(record), x, y, ConstRole.AI_STAND);
        else if (HeroProxy.instance.getInfo(entry.id)) this.addHero(ConstRole.CAMP_ENEMY, entry, x, y);
        else this.addSoldier(ConstRole.CAMP_ENEMY, entry, x, y);
    }

    private recordOf(id: number): ArgData | null {
        const { mission } = this.setup;
        // Without a mission the campaign is searched before the realms, and the first record with
        // the id is taken.
        const stages = mission ? [MissionProxy.instance.getVO(mission)] : [...MissionProxy.instance.list, ...RealmProxy.instance.list];
        for (const stage of stages) for (const record of stage?.baseInfo.attArr ?? []) if (record.id === id) return record;
        return null;
    }

    private newHero(camp: number, id: Hero, level: number): HeroGameVO {
        if (!HeroProxy.instance.getInfo(id)) throw new Error(`${id} is no hero`);
        const hero = new HeroGameVO(id, LordManager.instance.list[camp]!);
        // Level 0 in the entry stands for the level of the setup. It must be set before the two
        // updates below, which work out the values of the hero and of his army.
        hero.level.setv(level || this.setup.level);
        hero.updateAtt();
        hero.armyVO.updateAtt();
        return hero;
    }
}
