/*
 * Gives access to the pet tables by id and keeps the battle team to one pet of a kind. The tables
 * start empty and are filled from outside, so until then each lookup returns null. Callers either
 * skip on null, as loading does with unknown pets and latents, or insist on a row with `must`.
 */
import type { BaseInforVO } from "../../config/BaseInforVO";
import type { Skill_Pet_Infor_VO } from "../../config/hero/Skill_Pet_Infor_VO";
import type { PetGrowInforVO } from "../../config/pet/PetGrowInforVO";
import type { PetInforVO } from "../../config/pet/PetInforVO";
import type { PetLatentInforVO } from "../../config/pet/PetLatentInforVO";
import type { PetSoulInforVO } from "../../config/pet/PetSoulInforVO";
import type { PetStarInforVO } from "../../config/pet/PetStarInforVO";
import { snum } from "../../core/snum";
import { once, single } from "../../engine/single";
import { LordProxy } from "../lord/LordProxy";

/** The tables of the pets. */
export class PetProxy {
    static get instance(): PetProxy {
        return single(PetProxy);
    }

    configs: PetInforVO[] = [];
    growConfigs: PetGrowInforVO[] = [];
    soulConfigs: PetSoulInforVO[] = [];
    latentConfigs: PetLatentInforVO[] = [];
    starConfigs: PetStarInforVO[] = [];
    skillConfigs: Skill_Pet_Infor_VO[] = [];
    /** After this many growth rerolls the next one is guaranteed to be good. */
    readonly maxResetNum = new snum(20);

    constructor() {
        once(PetProxy, "instance!");
    }

    getInfo(id: number): PetInforVO | null {
        return find(this.configs, id);
    }

    getGrowInfo(quality: number): PetGrowInforVO | null {
        // Searches by quality, not by row id, as a pet stores the quality it drew.
        return this.growConfigs.find(row => row.quality === quality) ?? null;
    }

    getSoulInfo(id: number): PetSoulInforVO | null {
        return find(this.soulConfigs, id);
    }

    getLatentInfo(id: number): PetLatentInforVO | null {
        return find(this.latentConfigs, id);
    }

    getStarInfo(id: number): PetStarInforVO | null {
        return find(this.starConfigs, id);
    }

    getSkillInfo(id: number): Skill_Pet_Infor_VO | null {
        return find(this.skillConfigs, id);
    }

    /** Takes all pets of a kind out of the battle team, which may contain only one of them. */
    resetBattlePet(id: number): void {
        // Clears every pet of the kind, including one about to be sent. `sendPet` therefore calls
        // this before it sets the new status to 1; the other way round would undo it.
        for (const pet of LordProxy.instance.vo.pet.list) if (pet.roleInfo.id === id) pet.status.setv(0);
    }
}

function find<Row extends BaseInforVO>(rows: Row[], id: number): Row | null {
    // A linear search that returns the first match, or null for an unknown id.
    return rows.find(row => row.id === id) ?? null;
}
