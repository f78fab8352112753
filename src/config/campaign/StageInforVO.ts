import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import type { ArgData } from "../ArgData";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { ConfigGame } from "../ConfigGame";
import { num } from "../cells";
import type { GatherData } from "../GatherData";
import type { DropInforVO } from "../goods/DropInforVO";
import { ParseUtils } from "../ParseUtils";
import { row } from "../row";
import { StarNeedData } from "./StarNeedData";

/** The columns that missions and realms share. */
export interface StageInforVORow extends BaseInforVORow {
    /** The area that the battle belongs to. */
    area: number;
    /** reward row of the first win */
    reward_id: number;
    /** Above 0 a town battle: the drop row drawn for each win and each swept run. */
    drop_id?: number;
    /** Gather points of the field: battle_gather id&number of points, joined by "|". */
    gather_list: string;
    /** Enemy stat records (see ArgData) joined by ";"; every role of the waves has one. */
    att_list: string;
    /** x&y on the area map */
    location: string;
    /** Three conditions joined by ";", each mission_star id&parameter (no parameter for kinds without one). */
    star_list: string;
    /** lord experience&hero experience of the first win */
    exp_one: string;
    /** The same for later wins and swept runs. */
    exp_multi?: string;
    name?: string;
    /** BATTLE_BG number */
    bg?: number;
}

/** A battle of the campaign or of the realms: where it stands, who fights in it and what it pays. */
export class StageInforVO extends BaseInforVO {
    readonly areaID: number;
    readonly openArr: snum[];
    readonly gatherArr: GatherData[];
    /** Bosses first, then by role id from the highest down. */
    readonly attArr: ArgData[];
    readonly posArr: number[];
    readonly starArr: StarNeedData[];
    readonly expOne: snum[];
    readonly expMulti: snum[] | null;
    readonly name: string;
    readonly bgID: number;
    private readonly reward: number;
    private readonly drop: number;

    /** The openers are the battles of which one must be won first; a first entry of 0 opens it from the start. */
    constructor(row: StageInforVORow, openers: string) {
        super(row);
        this.areaID = num(row.area);
        this.openArr = ArrayUtils.stringToSnumArr(openers);
        this.gatherArr = ParseUtils.newGather(row.gather_list);
        this.attArr = ParseUtils.newArg(row.att_list).sort((one, other) => other.sortIndex - one.sortIndex);
        this.posArr = ArrayUtils.stringToNumArr(row.location);
        this.starArr = row.star_list.split(";").map(record => new StarNeedData(record));
        this.expOne = ArrayUtils.stringToSnumArr(row.exp_one);
        this.expMulti = row.exp_multi ? ArrayUtils.stringToSnumArr(row.exp_multi) : null;
        this.name = row.name ?? "";
        this.bgID = num(row.bg);
        this.reward = num(row.reward_id);
        this.drop = num(row.drop_id);
    }

    get rewardArr(): RewardVO[] {
        return row("reward", this.reward).list;
    }

    /** A town battle. */
    get isLarge(): boolean {
        return this.drop > 0;
    }

    get dropInfo(): DropInforVO | null {
        return ConfigGame.instance.getDrop(this.drop);
    }
}
