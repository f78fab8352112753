import type { RewardVO } from "../../model/good/RewardVO";
import type { ArgData } from "../ArgData";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { ParseUtils } from "../ParseUtils";
import { row } from "../row";
import { Blc_Skin_Data } from "./Blc_Skin_Data";

export interface Blc_Infor_VORow extends BaseInforVORow {
    /** Enemy stat records (see ArgData) joined by ";". */
    att_list: string;
    reward: number;
    /** Skins that enemies wear here: role id&skin id, joined by ";"; 0&0 = none. */
    skin_list: string;
}

/** A level of the ladder of disguised enemies. */
export class Blc_Infor_VO extends BaseInforVO {
    readonly attList: ArgData[];
    private readonly skins: Blc_Skin_Data[];
    private readonly reward: number;

    constructor(row: Blc_Infor_VORow) {
        super(row);
        this.attList = ParseUtils.newArg(row.att_list);
        this.skins = row.skin_list.split(";").map(record => new Blc_Skin_Data(record));
        this.reward = num(row.reward);
    }

    get rewardArr(): RewardVO[] {
        return row("reward", this.reward).list;
    }

    /** The skin a role wears on this level, 0 for its own. */
    getSkin(roleID: number): number {
        return this.skins.find(skin => skin.heroID === roleID)?.skinID ?? 0;
    }
}
