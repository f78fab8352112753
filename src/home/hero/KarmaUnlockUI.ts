/*
 * Shows the price of one bond and names the heroes still needed. `initilize` fills everything and
 * keeps the bond in `vo`, from where the panel takes it for its checks and for the unlocking.
 */
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { KarmaVO } from "../../model/lord/KarmaVO";
import { NeedGroup } from "../../ui/items/NeedGroup";
import { HeroText } from "./HeroText";

/** What a bond costs, and who is missing for it. */
export class KarmaUnlockUI extends LayoutEUI {
    declare readonly btnClose: Image;
    declare readonly btnOK: Button;
    declare readonly txtName: Label;
    declare readonly txtNeed: Label;
    vo!: KarmaVO;
    private readonly need: NeedGroup;

    constructor() {
        super("KARMA_UNLOCK_UI");
        this.need = new NeedGroup(5, 260, 200, 90, 1, true, this);
        this.initBtnTouch([this.btnOK]);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(bond: KarmaVO): void {
        this.vo = bond;
        const { baseInfo, hasAllHero } = bond;
        this.txtName.text = baseInfo.name;
        this.need.show(baseInfo.needArr);
        // Only missing heroes disable the button. Missing goods don't, so the panel has to check
        // them on the tap.
        this.btnOK.enabled = hasAllHero;
        this.txtNeed.visible = !hasAllHero;
        this.txtNeed.textFlow = Lang.load(HeroText.KARMA_MISSING, null, baseInfo.concatRoleName(true));
    }
}
