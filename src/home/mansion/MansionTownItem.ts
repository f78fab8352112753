/*
 * Shows a town's name, its governor with policy and loyalty, the tax it yields and whether it has
 * been probed. A town without a governor gets a substitute text in place of each governor detail.
 */
import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import type { TownVO } from "../../model/town/TownVO";
import { MansionText } from "./MansionText";

/** A town and its governor. */
export class MansionTownItem extends AScrollItem<TownVO> {
    declare readonly txtName: Label;
    declare readonly txtHero: Label;
    declare readonly txtNum: Label;
    declare readonly imgTip: Image;

    constructor() {
        super("MANSION_TOWN_ITEM");
        setTouch(this, "self");
    }

    protected override showData(town: TownVO): void {
        // May be empty, so each line below that needs a governor tests it first.
        const governor = town.vassalVO;
        this.txtName.text = town.name;
        // A town in trouble stands out by the color of its name.
        this.txtName.textColor = town.isTrouble ? Ink.lack : Ink.plain;
        this.txtHero.text = governor
            ? Lang.load(MansionText.GOVERNOR, null, governor.roleInfo.name, governor.policy, governor.loyal.v)
            : Lang.load(MansionText.NO_GOVERNOR);
        this.txtHero.textColor = governor ? Ink.plain : Ink.accent;
        // Dashes instead of 0 tell a town without a governor from one that yields nothing.
        this.txtNum.text = governor ? String(town.countTaxNum) : "---";
        // The flag picks the picture: a probed town loads IMG_TIP_PROBE1_png, others
        // IMG_TIP_PROBE0_png.
        this.imgTip.source = `IMG_TIP_PROBE${town.isProbeFinish ? 1 : 0}_png`;
    }
}
