/*
 * Shows one guild of the join list, with its name, owner, level, member count and score. The first
 * four come from the ranking entry's extra values, which are addressed by position.
 */
import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Label } from "../../engine/Label";
import type { RankUnionData } from "../../model/union/RankUnionData";
import { UnionText } from "./UnionText";

/** A guild that the lord could join. */
export class UnionJoinItem extends AScrollItem<RankUnionData> {
    declare readonly txtName: Label;
    declare readonly txtOwner: Label;
    declare readonly txtLevel: Label;
    declare readonly txtNum: Label;
    declare readonly txtBR: Label;
    declare readonly btnJoin: Button;
    declare readonly groupTip: Box;

    constructor() {
        super("UNION_JOIN_ITEM");
        this.initBtnTouch([this.btnJoin]);
    }

    protected override showData(guild: RankUnionData): void {
        // The order of the names must follow the indexes: 0 name, 1 owner, 2 level, 3 members.
        // Swapping two would mislabel the row without an error.
        const [name, owner, level, members] = [0, 1, 2, 3].map(index => guild.getExtra(index));
        this.txtName.text = String(name);
        this.txtOwner.text = String(owner);
        this.txtLevel.text = Lang.load(UnionText.LEVEL, null, level);
        this.txtNum.text = String(members);
        this.txtBR.text = String(guild.score);
        // The note and the button exclude each other, so a guild already applied to offers no
        // second request.
        this.groupTip.visible = guild.isApply;
        this.btnJoin.visible = !guild.isApply;
    }
}
