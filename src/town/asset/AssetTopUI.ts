/*
 * Displays gold, premium currency and energy. The two text functions stand outside the class
 * because the guild scene and the energy counter use them too.
 */
import { Good } from "../../config/ids/Good";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Label } from "../../engine/Label";
import { GoodProxy } from "../../model/good/GoodProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { UnlockManager } from "../../model/unlock/UnlockManager";

/** From this amount on gold is shown in units of 10,000 (万). */
const MUCH = 1_000_000;

export class AssetTopUI extends LayoutEUI {
    declare readonly btnGold: Box;
    declare readonly btnMoney: Box;
    declare readonly btnEnergy: Box;
    declare readonly txtGold: Label;
    declare readonly txtMoney: Label;
    declare readonly txtEnergy: Label;

    constructor() {
        super("ASSET_TOP_UI");
        // Set once, when the view is built. The gray button still takes taps, and the panel checks
        // the unlock again then.
        FilterUtils.gray(this.btnMoney, !UnlockManager.isPayOpen());
        this.initDisplayTouch([this.btnGold, this.btnMoney, this.btnEnergy]);
    }

    refresh(): void {
        this.txtGold.text = goldText();
        this.txtMoney.text = String(GoodProxy.instance.getNum(Good.INGOT));
        this.txtEnergy.text = energyText();
    }
}

export function goldText(): string {
    const gold = GoodProxy.instance.getNum(Good.GOLD);
    // 999,999 is written in full, while 1,000,000 already goes through convertWAN.
    return gold < MUCH ? String(gold) : TxtUtils.convertWAN(gold);
}

export function energyText(): string {
    const { curEnergy, maxEnergy } = LordProxy.instance;
    // Current energy sits in the v field, the maximum is plain. Nothing is capped: 130 of 120
    // reads "130/120".
    return `${curEnergy.v}/${maxEnergy}`;
}
