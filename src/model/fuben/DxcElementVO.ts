/*
 * Joins a configured maze cell to its status and derives from both what the cell shows. The
 * configured value has two meanings: for an enemy it is the id of a role and the key of its
 * attributes in the layer, otherwise it is the id of a reward row. The type therefore has to be
 * checked before the value is used.
 */
import { CommonText } from "../../config/CommonText";
import type { DxcElementData } from "../../config/campaign/DxcElementData";
import type { DxcInforVO } from "../../config/campaign/DxcInforVO";
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import { BASIC_ATTS } from "../../config/ids/Att";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { snum } from "../../core/snum";
import { RewardUtils } from "../good/RewardUtils";
import { AttUtils } from "../hero/AttUtils";

/** An enemy or a reward in the maze. */
export class DxcElementVO {
    /** 1 once done. */
    readonly status = new snum();

    constructor(
        readonly baseInfo: DxcElementData,
        private readonly layer: DxcInforVO,
    ) {}

    get isFinish(): boolean {
        return this.status.v >= 1;
    }

    get isEnemy(): boolean {
        return this.baseInfo.type === 1;
    }

    /** The clip on the cell: its atlas and its name there. */
    get movieclipdata(): { atlas: string; clip?: string } {
        if (this.isFinish) return { atlas: "SEQ_WIN_FLAG" };
        if (!this.isEnemy) return { atlas: "SEQ_YUAN_HANG", clip: "icon1" };
        const skin = row("role_skin", this.role.skinID);
        return { atlas: `ROLE_SKIN${skin.id}`, clip: `stand${skin.hasRed ? 1 : 0}` };
    }

    get tipStr(): string {
        const { value } = this.baseInfo;
        if (!this.isEnemy) return RewardUtils.concatName(row("reward", value).list);
        // The layer must have attributes under the enemy's role id, as they are used without a
        // check for null.
        const enemy = this.layer.getAtt(value)!;
        // they begin at the second field of the enemy's record
        const lines = BASIC_ATTS.map((att, i) => AttUtils.format(att, enemy.getParam(i + 1), "："));
        return [Lang.load(CommonText.LOST_ONE, null, this.role.name), ...lines].join("\n");
    }

    /**
     * Valid for enemies alone, as a reward's value would be looked up among the roles.
     */
    private get role(): RoleInforVO {
        return row("role", this.baseInfo.value);
    }
}
