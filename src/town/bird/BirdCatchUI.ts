/*
 * Paints the view for catching birds: two trees to tap, a title with the bait count and the chance
 * of a catch. The constructor sets up the help tip and the touch targets once. After that refresh
 * rewrites the texts from the bait count held by GoodProxy and from the odds its caller hands in.
 */
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { tapOnce } from "../../engine/SecondTap";
import { SURE_BAITS } from "../../model/bird/keepBirds";
import { GoodProxy } from "../../model/good/GoodProxy";
import { HelpTip } from "../../ui/tips/HelpTip";
import { BirdText } from "./BirdText";

export class BirdCatchUI extends LayoutEUI {
    declare readonly btnHelp: Image;
    declare readonly btnTree0: Image;
    declare readonly btnTree1: Image;
    declare readonly btnClose: Image;
    declare readonly txtNum0: Label;
    declare readonly txtNum1: Label;
    declare readonly txtTitle: Label;
    declare readonly txtRate: Label;

    constructor() {
        super("BIRD_CATCH_UI", true);
        HelpTip.create(this.btnHelp, Lang.load(BirdText.CATCH_HELP));
        this.initDisplayTouch([this.btnTree0, this.btnTree1, this.btnClose]);
        for (const tree of [this.btnTree0, this.btnTree1]) tapOnce(tree);
    }

    /**
     * The bait count is read anew on each call while the odds are not, so the caller must pass
     * fresh odds whenever they change.
     */
    refresh(odds: number): void {
        const baits = GoodProxy.instance.getNum(Good.BAIT);
        this.txtNum0.textColor = baits >= 1 ? Ink.good : Ink.lack;
        // The two thresholds are independent: a count of at least 1 but below SURE_BAITS leaves
        // the first number good and this one lacking.
        this.txtNum1.textColor = baits >= SURE_BAITS ? Ink.good : Ink.lack;
        this.txtTitle.textFlow = Lang.load(BirdText.BAITS, Ink.accent, baits);
        this.txtRate.textFlow = Lang.load(BirdText.CATCH_CHANCE, null, odds);
    }
}
