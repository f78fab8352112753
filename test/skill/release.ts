import type { Container } from "pixi.js";
import { expect, vi } from "vitest";
import { skill as demonSkills } from "../../content/tables/skills/demons";
import { skill as grailSkills } from "../../content/tables/skills/grails";
import { skill as heroSkills } from "../../content/tables/skills/heroes";
import { skill as itemSkills } from "../../content/tables/skills/items";
import { skill as lordSkills } from "../../content/tables/skills/lord";
import { skill as petSkills } from "../../content/tables/skills/pets";
import { skill as traitSkills } from "../../content/tables/skills/traits";
import { skill as troopSkills } from "../../content/tables/skills/troops";
import { BattleManager } from "../../src/battle/BattleManager";
import { BulletManager } from "../../src/battle/bullet/BulletManager";
import { ConstRole } from "../../src/battle/ConstRole";
import { CampManager } from "../../src/battle/manager/CampManager";
import { LordManager } from "../../src/battle/manager/LordManager";
import { ManaManager } from "../../src/battle/manager/ManaManager";
import { SkillManager } from "../../src/battle/manager/SkillManager";
import { BaseRole } from "../../src/battle/role/BaseRole";
import { RoleEvent } from "../../src/battle/role/RoleEvent";
import { BattleHeroVO } from "../../src/battle/vo/BattleHeroVO";
import { BattleVO } from "../../src/battle/vo/BattleVO";
import type { SkillInforVORow } from "../../src/config/hero/SkillInforVO";
import { SkillInforVO } from "../../src/config/hero/SkillInforVO";
import { Buff } from "../../src/config/ids/Buff";
import { GameCore } from "../../src/core/GameCore";
import { snum } from "../../src/core/snum";
import { MathUtils } from "../../src/core/utils/MathUtils";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import type { GoodVO } from "../../src/model/good/GoodVO";
import { HeroGameVO } from "../../src/model/hero/HeroGameVO";
import { LordVO } from "../../src/model/lord/LordVO";
import type { TalentVO } from "../../src/model/lord/TalentVO";
import type { Aim, ASkill } from "../../src/skill/ASkill";
import { BuffData } from "../../src/skill/buff/BuffData";
import type { PackSkill } from "../../src/skill/PackSkill";
import { SkillFactory } from "../../src/skill/SkillFactory";
import { TalentSkill } from "../../src/skill/TalentSkill";
import { BoomManager } from "../../src/ui/effects/BoomManager";
import type { Game } from "../play";
import { seed } from "../worlds/arena";

/** The units on the field; all have 100000 health, our hero deals 1000 damage. */
const PLACES = {
    /** Our hero, who owns the skill. */
    owner: { camp: 0, role: 601, x: 700, y: 250, attack: 1000 },
    hero: { camp: 0, role: 602, x: 600, y: 350, attack: 500 },
    soldier: { camp: 0, role: 101, x: 650, y: 250, attack: 100 },
    /** The enemy's hero, the target of ours. */
    target: { camp: 1, role: 603, x: 750, y: 250, attack: 1000 },
    /** Soldiers of the enemy. */
    near: { camp: 1, role: 230, x: 770, y: 260, attack: 100 },
    far: { camp: 1, role: 230, x: 1500, y: 400, attack: 100 },
} as const;

export type Name = keyof typeof PLACES;

/**
 * The effects of a release by unit, in their order: health lost and gained ("-150"),
 * buffs with their seconds and parameters ("204 2s RIGOR_STUN").
 */
export type Told = Partial<Record<Name, string>> & {
    /** Roles of the units that were summoned. */
    came?: string;
    /** Number of clips that are never removed from the field. */
    left?: number;
};

export interface Release {
    /** Parameters of the level, instead of the table's. */
    param?: readonly number[];
    /** Other columns of the skill's row. */
    row?: Partial<SkillInforVORow>;
    /** The owner of the skill; by default our hero. */
    owner?: Name;
    /** Where the player aims; by default at the enemy's hero. */
    aim?: Aim;
    /** Random events that are not certain do not happen; by default all do. */
    unlucky?: boolean;
    /** How often it is triggered. */
    times?: number;
    /** Seconds that are recorded after the last release. */
    seconds?: number;
    /** Called before the release. */
    prepare?(field: Field): void;
    /** Called after these seconds; its effects are recorded too. */
    check?(field: Field, skill: ASkill): void;
}

/**
 * Triggers a skill by its own event, in a small fight of units that stand still, and returns its effects:
 * `expect(release(game, 301, { param: [50, 10] })).toEqual({ target: "-150" })`.
 */
export function release(game: Game, id: number, how: Release = {}): Told {
    seed(1);
    const luck = vi.spyOn(MathUtils, "checkOdds").mockImplementation(percent => percent >= (how.unlucky ? 100 : Number.MIN_VALUE));
    const field = new Field(game);
    try {
        how.prepare?.(field);
        field.watch();
        const skill = field.teach(id, how);
        for (let i = how.times ?? 1; i > 0; i--) field.trigger(skill, how);
        field.run(how.seconds ?? 4);
        how.check?.(field, skill);
        return field.told;
    } finally {
        field.close();
        luck.mockRestore();
    }
}

/** A small fight: units that stand still, and the effects on them. */
export class Field {
    readonly units = {} as Record<Name, BaseRole>;
    private readonly log = new Map<BaseRole, string[]>();
    private readonly nodes = new Set<Container>();
    private readonly first: readonly BaseRole[];
    /** Skills without an owner. */
    private readonly loose: ASkill[] = [];

    constructor(private readonly game: Game) {
        BattleManager.instance.initilize();
        LordManager.instance.initilize(new LordVO());
        for (const manager of MANAGERS) manager.instance.initilize();
        BoomManager.instance.initilize(BattleManager.instance.layer.front);
        for (const camp of [0, 1]) ManaManager.instance.setFull(camp);
        for (const name of Object.keys(PLACES) as Name[]) this.units[name] = this.place(name);
        this.units.owner.curTarget = this.units.target;
        this.units.target.curTarget = this.units.owner;
        this.first = [...CampManager.instance.list];
        GameCore.render.add(this, false);
    }

    private place(name: Name): BaseRole {
        const { camp, role, x, y, attack } = PLACES[name];
        const vo = role > 400 ? new BattleHeroVO(new HeroGameVO(role, LordManager.instance.list[camp]!)) : new BattleVO(role);
        for (const cell of Object.values(vo)) if (cell instanceof snum) cell.setv(0);
        vo.setHP(100_000);
        vo.baseATK.setv(attack);
        for (const factor of [vo.baseBeiPhy, vo.baseBeiMag]) factor.setv(2);
        vo.baseROF.setv(100);
        vo.curRange.setv(vo.skinInfo.range);
        vo.updateAll();
        const unit = new BaseRole(camp, vo);
        unit.setLocation(x, y);
        unit.move.backP.set(x, y);
        unit.changeStatus(ConstRole.AI_IDLE);
        unit.view.headBar.hide();
        CampManager.instance.add(unit);
        return unit;
    }

    /** Starts recording. */
    watch(): void {
        for (const unit of this.first) {
            const told: string[] = [];
            this.log.set(unit, told);
            unit.on(RoleEvent.UPDATE_HP, delta => told.push(delta === null ? "max" : (delta > 0 ? "+" : "") + delta));
            const add = unit.buff.add.bind(unit.buff);
            unit.buff.add = data => {
                const id = data.info!.id;
                const before = unit.buff.getBuffNum(id);
                add(data);
                if (unit.buff.getBuffNum(id) > before) told.push([id, `${data.time}s`, ...data.param].join(" "));
            };
        }
        for (const layer of this.layers) for (const node of layer.children) this.nodes.add(node);
    }

    /** Items and the lord's talents belong to nobody on the field. */
    teach(id: number, { param, row, owner = "owner" }: Release): ASkill {
        const known = rowOf(id);
        const info = new SkillInforVO({ ...known, ...row, param_list: param?.join("&") ?? known.param_list });
        if (info.label !== SkillInforVO.LORD && info.label !== SkillInforVO.PACK) {
            const { skill } = this.units[owner];
            skill.create(info, 1);
            return skill.list.at(-1)!;
        }
        const skill = info.label === SkillInforVO.LORD ? SkillFactory.newTalentSkill(info) : SkillFactory.newPackSkill(info);
        skill.initilize(1, ConstRole.CAMP_FRIEND, null);
        if (skill instanceof TalentSkill) skill.initTalent({ baseInfo: { funcArg: [new snum(id), new snum(9)] } } as TalentVO);
        else (skill as PackSkill).initGood(goodFor(id));
        this.loose.push(skill);
        return skill;
    }

    /** Triggers the skill by its event. */
    trigger(skill: ASkill, { aim }: Release = {}): void {
        const { owner, during } = skill;
        const { target } = this.units;
        if (during === 0) skill.execute(aim ?? (owner ? null : [target.x, target.y]));
        else if (during === 2 || during === 3) this.strike(owner!, owner!.curTarget!);
        else if (during === 8) owner!.buff.add(new BuffData(Buff.ATTACK_CUT, 1, [10]));
        else if (during > 3) this.strike(target, owner!);
    }

    /** A complete attack, from its animation to the hit. */
    strike(attacker: BaseRole, struck: BaseRole): void {
        attacker.curTarget = struck;
        attacker.changeStatus(ConstRole.AI_ATTACK, true);
        let landed = false;
        attacker.once(RoleEvent.ATTACKING, () => {
            landed = true;
        });
        for (let frame = 0; frame < 120 && !landed; frame++) this.run(0.016);
        attacker.changeStatus(ConstRole.AI_IDLE);
    }

    run(seconds: number): void {
        this.game.run(1000 * seconds);
    }

    update(): void {
        for (const manager of [BulletManager, CampManager, SkillManager, BoomManager]) manager.instance.update();
        for (const skill of this.loose) skill.update();
    }

    get told(): Told {
        const told: Told = {};
        for (const name of Object.keys(PLACES) as Name[]) {
            const log = this.log.get(this.units[name])!;
            if (log.length) told[name] = log.join(", ");
        }
        const came = CampManager.instance.list.filter(unit => !this.first.includes(unit));
        if (came.length) told.came = came.map(unit => unit.vo.baseInfo.id).join(", ");
        if (this.left) told.left = this.left;
        return told;
    }

    private get left(): number {
        const views = new Set<Container>(CampManager.instance.list.flatMap(({ view }) => [view.main, view.headBar]));
        return this.layers.flatMap(layer => layer.children).filter(node => node.visible && !this.nodes.has(node) && !views.has(node))
            .length;
    }

    private get layers(): Container[] {
        const { back, obj, front, hurt, tip } = BattleManager.instance.layer;
        return [back, obj, front, hurt, tip];
    }

    close(): void {
        GameCore.render.remove(this);
        for (const skill of this.loose) skill.destroy();
        for (const manager of [...MANAGERS, BoomManager, LordManager]) manager.instance.clean();
        BattleManager.instance.clean();
    }
}

function rowOf(id: number): SkillInforVORow {
    const row = ROWS.find(one => one.id === id);
    if (!row) throw new Error(`no skill ${id}`);
    return row;
}

/** The battle item that has the skill, in the player's bag. */
function goodFor(skill: number): GoodVO {
    const info = GoodProxy.instance.configs.find(row => row.funcType === 102 && row.getArg(1) === skill);
    if (!info) throw new Error(`no item has skill ${skill}`);
    GoodProxy.instance.addItem(info.id, 10, false);
    return GoodProxy.instance.getVO(info.id)!;
}

const ROWS = [
    heroSkills,
    demonSkills,
    troopSkills,
    lordSkills,
    grailSkills,
    petSkills,
    itemSkills,
    traitSkills,
].flat() as SkillInforVORow[];
const MANAGERS = [BulletManager, CampManager, ManaManager, SkillManager];

/** A row in a table of test cases: how a skill is released, and its expected effects. */
export interface Case extends Release {
    id: number;
    told: Told;
    /** Further values that are compared at the end. */
    see?(field: Field, skill: ASkill): unknown;
    seen?: unknown;
}

export function checkRelease(game: Game, { id, told, see, seen, ...how }: Case): void {
    let found: unknown;
    const check = (field: Field, skill: ASkill): void => {
        how.check?.(field, skill);
        found = see?.(field, skill);
    };
    expect(release(game, id, { ...how, check })).toEqual(told);
    expect(found).toEqual(seen);
}
