/*
 * Shows one applicant with a button to accept and one to refuse. The row decides nothing itself:
 * UnionApplyPanel receives the presses, together with the applicant as the event's data. showData
 * writes all four labels, so a row can be given another applicant without leftovers.
 */
import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Button } from "../../engine/Button";
import type { Label } from "../../engine/Label";
import type { UnionApplyData } from "../../net/req/union/UnionApplyData";
import { UnionText } from "./UnionText";

/** Somebody who wants to join. */
export class UnionApplyItem extends AScrollItem<UnionApplyData> {
    declare readonly txtName: Label;
    declare readonly txtVip: Label;
    declare readonly txtLevel: Label;
    declare readonly txtBr: Label;
    declare readonly btnAgree: Button;
    declare readonly btnRefuse: Button;

    constructor() {
        super("UNION_APPLY_ITEM");
        this.initBtnTouch([this.btnAgree, this.btnRefuse]);
    }

    protected override showData({ nickname, vip, level, battlerate }: UnionApplyData): void {
        this.txtName.text = nickname;
        // Vip and level share one text and differ only in the number.
        this.txtVip.text = Lang.load(UnionText.LEVEL, null, vip);
        this.txtLevel.text = Lang.load(UnionText.LEVEL, null, level);
        this.txtBr.text = String(battlerate);
    }
}
