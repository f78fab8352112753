/*
 * Builds the units of a camp from heroes, pets and soldiers, or from battle values that are ready.
 * Heroes and pets are complete, standing state included, before CampManager receives them; the
 * other ways in register the unit before its state is set or leave that to the caller. The lists
 * of CampManager are where SkillUtils later looks for targets, so a unit that is not added there
 * is not found by it. Values passed to createMirror and createRole are used as they come, without
 * a bonus from LordManager.
 */
import { Material } from "../../config/ids/Material";
import { Role } from "../../config/ids/Role";
import type { ArmyGameVO } from "../../model/army/ArmyGameVO";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import type { SkillGameVO } from "../../model/hero/SkillGameVO";
import type { PetGameVO } from "../../model/pet/PetGameVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { Role_Tao_Tie } from "../build/Role_Tao_Tie";
import { Role111_Shao_Bing } from "../build/Role111_Shao_Bing";
import { ConstRole, type RoleStatus } from "../ConstRole";
import { RoleGather } from "../gather/RoleGather";
import { CampManager } from "../manager/CampManager";
import { LordManager } from "../manager/LordManager";
import { BaseRole } from "../role/BaseRole";
import { MirrorRole } from "../role/MirrorRole";
import { SkillManaType } from "../role/SkillManaType";
import { BattleArmyVO } from "../vo/BattleArmyVO";
import { BattleHeroVO } from "../vo/BattleHeroVO";
import { BattlePetVO } from "../vo/BattlePetVO";
import { BattleRoleVO } from "../vo/BattleRoleVO";
import type { BattleVO } from "../vo/BattleVO";

/** Makes the units of a battle, ready on the field. */
export class RoleFactory {
    static createHero(camp: number, hero: HeroGameVO, x: number, y: number): BaseRole {
        const vo = new BattleHeroVO(hero);
        // The bonus goes into the values before the unit is built on them, so the unit has it from
        // the start.
        LordManager.instance.addAtt(camp, vo);
        const role = placed(new BaseRole(camp, vo), x, y);
        addSkill(role, hero.skillVO);
        if (hero.grailVO) addSkill(role, hero.grailVO.skillVO);
        return join(role);
    }

    /**
     * Unlike heroes and soldiers, pets get nothing from LordManager here.
     */
    static createPet(camp: number, pet: PetGameVO, x: number, y: number): BaseRole {
        const role = placed(new BaseRole(camp, new BattlePetVO(pet)), x, y);
        addSkill(role, pet.skillVO);
        role.skill.manaType = SkillManaType.NONE;
        for (const talent of pet.talentArr) addSkill(role, talent);
        return join(role);
    }

    /** A soldier; the caller sets his position and his state. */
    static createArmy(camp: number, army: ArmyGameVO): BaseRole {
        const vo = new BattleArmyVO(army);
        LordManager.instance.addAtt(camp, vo);
        // Goes through newRole because some soldiers, such as miners and woodcutters, need a class
        // of their own.
        const role = RoleFactory.newRole(camp, vo);
        const train = army.trainSkillVO;
        // A training skill at level 0 has not been learned and is left out. The skill is created
        // from `funcArg` of the training row, not from the row itself.
        if (train && train.level.v > 0) role.skill.create(train.baseInfo.funcArg, train.level.v);
        CampManager.instance.add(role);
        return role;
    }

    /** A copy that lives for `seconds`, or for good when there are none. */
    static createMirror(camp: number, vo: BattleVO, x: number, y: number, status: RoleStatus | null, seconds: number): MirrorRole {
        const role = new MirrorRole(camp, vo);
        // Sets the location alone; `move.backP` is not touched, unlike for units that go through
        // `placed`.
        role.setLocation(x, y);
        CampManager.instance.add(role);
        if (status) role.changeStatus(status);
        if (seconds > 0) role.setKillTime(seconds);
        EffectManager.addMovieClip("SEQ_CAME_UP", x, role.centerY, role.layer.front);
        return role;
    }

    /** Without a state the unit cannot be targeted until it gets one. */
    static createRole(camp: number, vo: BattleVO, x: number, y: number, status: RoleStatus | null = null): BaseRole {
        const role = placed(RoleFactory.newRole(camp, vo), x, y);
        CampManager.instance.add(role);
        if (status) role.changeStatus(status);
        if (vo instanceof BattleRoleVO) {
            // Both numbers must be above 0: a skill id with level 0 gives the unit no skill.
            const { skillID, skillLv } = vo.argData;
            if (skillID > 0 && skillLv > 0) {
                role.skill.create(skillID, skillLv);
                role.skill.setAuto(SkillManaType.SHARE);
            }
        }
        return role;
    }

    /**
     * The id of the base row decides the class; miner and woodcutter share one and differ in the
     * material. The unit is neither placed nor registered yet, which is up to the caller.
     */
    static newRole(camp: number, vo: BattleVO): BaseRole {
        switch (vo.baseInfo.id) {
            case Role.MINER:
                return new RoleGather(camp, vo, Material.ORE);
            case Role.WOODCUTTER:
                return new RoleGather(camp, vo, Material.WOOD);
            case Role.BUILDER:
                return new Role111_Shao_Bing(camp, vo);
            case Role.SKILL_BEAST:
                return new Role_Tao_Tie(camp, vo);
            default:
                return new BaseRole(camp, vo);
        }
    }
}

function addSkill(role: BaseRole, skill: SkillGameVO): void {
    role.skill.create(skill.baseInfo, skill.level.v);
}

/**
 * Moves the unit and its `move.backP` together, so that both start from the same spot.
 */
function placed(role: BaseRole, x: number, y: number): BaseRole {
    role.setLocation(x, y);
    role.move.backP.set(x, y);
    return role;
}

/**
 * The state is set before the unit is registered, so whoever goes through the lists of CampManager
 * finds no hero or pet without one.
 */
function join(role: BaseRole): BaseRole {
    role.changeStatus(ConstRole.AI_STAND);
    CampManager.instance.add(role);
    return role;
}
