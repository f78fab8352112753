/*
 * Fills the columns common to member rows: name, rank in the guild, rating, merit and last visit.
 * Subclasses supply the rest.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Label } from "../../engine/Label";
import type { UnionMemberData } from "../../model/union/UnionMemberData";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { UnionText } from "./UnionText";

/** A member of the guild and what he has done for it. */
export abstract class AMemberItem extends AScrollItem<UnionMemberData> {
    declare readonly txtName: Label;
    declare readonly txtLevel: Label;
    declare readonly txtBr: Label;
    declare readonly txtMerit: Label;
    declare readonly txtTime: Label;

    protected override showData({ nickname, level, battlerate, merit, time }: UnionMemberData): void {
        this.txtName.text = nickname;
        // Levels count from 1 and the names from 0, so level 1 takes the first name.
        this.txtLevel.text = Lang.UNION_LEVEL_NAME[level - 1];
        this.txtBr.text = String(battlerate);
        this.txtMerit.text = String(merit);
        // Both stamps are in milliseconds: 90,000 apart gives 90 seconds. The minimum of 1 also
        // covers a time slightly ahead of the clock.
        const seconds = Math.max(1, (TimeProxy.instance.cur.stamp - time) / 1000);
        // A time of 0 means no visit is known.
        this.txtTime.text = time > 0 ? Lang.load(UnionText.LAST_SEEN, null, TxtUtils.convertTimeOne(seconds)) : Lang.load(CommonText.NONE);
    }
}
