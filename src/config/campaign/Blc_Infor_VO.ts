import type { ArgData } from "../ArgData";
import { ParseUtils } from "../ParseUtils";
import { RewardedInforVO, type RewardedInforVORow } from "../RewardedInforVO";
import { Blc_Skin_Data } from "./Blc_Skin_Data";

export interface Blc_Infor_VORow extends RewardedInforVORow {
    /** Enemy stat records (see ArgData) joined by ";". */
    att_list: string;
    /** Skins that enemies wear here: role id&skin id, joined by ";"; 0&0 = none. */
    skin_list: string;
}

/** A level of the ladder of disguised enemies. */
export class Blc_Infor_VO extends RewardedInforVO {
    readonly attList: ArgData[];
    private readonly skins: Blc_Skin_Data[];

    constructor(row: Blc_Infor_VORow) {
        super(row);
        this.attList = ParseUtils.newArg(row.att_list);
        this.skins = row.skin_list.split(";").map(record => new Blc_Skin_Data(record));
    }

    /** The skin a role wears on this level, 0 for its own. */
    getSkin(roleID: number): number {
        return this.skins.find(skin => skin.heroID === roleID)?.skinID ?? 0;
    }
}
