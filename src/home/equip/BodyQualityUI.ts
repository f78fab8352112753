/*
 * Shows the present quality of a slot in its own colour, above what the next step takes. Both come
 * from the slot's quality number at each refresh, so nothing has to be reset after a step that
 * succeeded.
 */
import { CommonText } from "../../config/CommonText";
import { ConfigGame } from "../../config/ConfigGame";
import type { QualityInforVO } from "../../config/goods/QualityInforVO";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Label } from "../../engine/Label";
import type { HeroBodyVO } from "../../model/hero/HeroBodyVO";
import { StepUI } from "../StepUI";

/** A slot's quality, and what the next one takes. */
export class BodyQualityUI extends StepUI<HeroBodyVO> {
    declare readonly txtQuality: Label;

    constructor() {
        super("BODY_QUALITY_UI");
        this.addSlots(230, { count: 3, x: 286, gap: 103 }, { good: Good.QUALITY_STONE, x: 594 });
    }

    protected get nextStep(): QualityInforVO | null {
        // The row's id is the quality that it leads to: a slot of quality 2 takes row 3. Without
        // such a row the result is null and there is nothing left to raise.
        return ConfigGame.instance.bodyQuality.find(row => row.id === this.vo.quality.v + 1) ?? null;
    }

    override refresh(): void {
        super.refresh();
        // One number picks both the name and the colour, so the two lists must be in the same
        // order.
        const quality = this.vo.quality.v;
        this.txtQuality.textFlow = Lang.load(
            CommonText.QUALITY,
            null,
            TxtUtils.setColor(Lang.EQUIP_QUALITY_NAME[quality], ConstData.COLOR[quality]),
        );
    }
}
