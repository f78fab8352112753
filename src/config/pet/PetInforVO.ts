import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { NeedVO } from "../../model/good/NeedVO";
import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { ConfigGame } from "../ConfigGame";
import { num } from "../cells";
import type { RoleInforVO } from "../hero/RoleInforVO";
import { ParseUtils } from "../ParseUtils";
import { row } from "../row";

export interface PetInforVORow extends BaseInforVORow {
    /** The kind of pet, which is also its role row. */
    id: number;
    /** Active skill, 901 to 907. */
    skill_id: number;
    /** Chance of hatching in percent, before stones. */
    hatch_rate?: number;
    /**
     * hp & attack & physical defence & magic defence & dodge % & physical crit multiplier & magic crit multiplier & physical crit % &
     * magic crit % & physical reduction % & magic reduction % & speed & rate of fire; the first four grow with the pet.
     */
    att_list: string;
    /** Its four souls, joined by "&". */
    soul_list: string;
    /** Costs of rerolling, each good id & amount joined by "|"; latent_list is for each open slot. */
    grow_list: string;
    flair_list: string;
    latent_list: string;
    talent_list: string;
    /** Cost of a try at hatching: good id & amount, joined by "|". */
    hatch_list: string;
    /** Reward row for setting one free. */
    free_reward?: number;
    /** Reward rows of a breeding that failed, one for each altar, joined by "&". */
    altar_reward?: string;
}

/** A kind of pet. */
export class PetInforVO extends BaseInforVO {
    readonly skillID: number;
    readonly hatchRate: number;
    readonly attList: snum[];
    readonly soulList: snum[];
    readonly growNeeds: NeedVO[];
    readonly flairNeeds: NeedVO[];
    readonly latentNeeds: NeedVO[];
    readonly talentNeeds: NeedVO[];
    readonly hatchNeeds: NeedVO[];
    private readonly freeRewardID: number;
    private readonly altarRewards: number[];

    constructor(row: PetInforVORow) {
        super(row);
        this.skillID = num(row.skill_id);
        this.hatchRate = num(row.hatch_rate);
        this.attList = ArrayUtils.stringToSnumArr(row.att_list);
        this.soulList = ArrayUtils.stringToSnumArr(row.soul_list);
        this.growNeeds = ParseUtils.newGroupNeed(row.grow_list);
        this.flairNeeds = ParseUtils.newGroupNeed(row.flair_list);
        this.latentNeeds = ParseUtils.newGroupNeed(row.latent_list);
        this.talentNeeds = ParseUtils.newGroupNeed(row.talent_list);
        this.hatchNeeds = ParseUtils.newGroupNeed(row.hatch_list);
        this.freeRewardID = num(row.free_reward);
        this.altarRewards = row.altar_reward ? ArrayUtils.stringToNumArr(row.altar_reward) : [];
    }

    get roleInfo(): RoleInforVO {
        return row("role", this.id);
    }

    get freeReward(): RewardVO[] | null {
        return this.freeRewardID ? ConfigGame.instance.getReward(this.freeRewardID) : null;
    }

    /** What the altar gives back when a breeding failed; altar 1 has the index 0. */
    get_altar_fail_reward(index: number): RewardVO[] | null {
        const id = this.altarRewards[index];
        return id ? ConfigGame.instance.getReward(id) : null;
    }
}
