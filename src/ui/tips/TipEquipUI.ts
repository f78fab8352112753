/*
 * Fills a tooltip from a kind of equipment or from one piece. initilize splits its argument into
 * piece, which is null for a kind, and info, which exists in both cases. The piece then decides on
 * the frame, the colour of the name and the description.
 */
import type { EquipInforVO } from "../../config/goods/EquipInforVO";
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import { EquipVO } from "../../model/equip/EquipVO";
import { UiText } from "../UiText";
import { fitHeight } from "./fitHeight";

export class TipEquipUI extends LayoutEUI {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtExtra: Label;
    declare readonly txtInfor: Label;
    declare readonly txtGain: Label;

    constructor() {
        super("TIP_EQUIP_UI");
        setTouch(this, "none");
    }

    /** A kind is shown in white, a piece in the colour of its quality. */
    initilize(equip: EquipInforVO | EquipVO): void {
        const piece = equip instanceof EquipVO ? equip : null;
        const info = equip instanceof EquipVO ? equip.equipInfo : equip;
        this.imgKuang.source = piece?.iconKuang ?? "GOOD_COLOR_KUANG0_png";
        this.imgIcon.source = info.icon;
        this.txtName.text = `${Lang.BODY_NAME[info.body]}·${info.name}`;
        this.txtName.textColor = piece ? ConstData.COLOR[piece.quality] : Ink.plain;
        this.txtExtra.text = info.extraStr;
        // Only null or undefined falls back to the description of the kind; an empty attDes would
        // stay empty.
        this.txtInfor.textFlow = piece?.attDes ?? info.des;
        this.txtGain.text = Lang.load(UiText.GAINED_FROM, null, info.gain);
        // Comes last, because it measures the texts. txtExtra is not in the stack and keeps its
        // own position.
        fitHeight(this, this.txtInfor, this.txtGain);
    }
}
