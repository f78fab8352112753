/*
 * Draws one member's row and picks its buttons by comparing the viewer's own entry in the guild
 * with the member shown.
 */
import type { Button } from "../../engine/Button";
import { Ink } from "../../engine/inks";
import type { UnionMemberData } from "../../model/union/UnionMemberData";
import { UnionProxy } from "../../model/union/UnionProxy";
import { AMemberItem } from "./AMemberItem";

/** A member and what the lord may do with him. */
export class UnionMemberItem extends AMemberItem {
    declare readonly btnFire: Button;
    declare readonly btnHire: Button;
    declare readonly btnKick: Button;

    constructor() {
        super("UNION_MEMBER_ITEM");
        this.initBtnTouch([this.btnFire, this.btnHire, this.btnKick]);
    }

    protected override showData(member: UnionMemberData): void {
        super.showData(member);
        const { myData } = UnionProxy.instance.own;
        // False on the viewer's own row and when he has no entry: then no button shows and the
        // texts take Ink.good.
        const other = !!myData && myData.uid !== member.uid;
        const leads = other && myData.isLeader;
        const helps = other && myData.isTwo;
        this.btnHire.visible = (leads || helps) && member.isNormal;
        this.btnFire.visible = leads && member.isTwo;
        // A leader may kick whomever he sees here but himself, a deputy just normal members; on
        // another deputy's row a deputy gets no button.
        this.btnKick.visible = leads || (helps && member.isNormal);
        for (const text of [this.txtName, this.txtLevel, this.txtBr, this.txtMerit, this.txtTime])
            text.textColor = other ? Ink.plain : Ink.good;
    }
}
