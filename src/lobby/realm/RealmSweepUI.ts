/*
 * Connects the realm sweep layout to the shared sweep UI.
 */
import type { Label } from "../../engine/Label";
import { ASweepUI } from "../../mission/world/ASweepUI";
import type { RealmVO } from "../../model/realm/RealmVO";

export class RealmSweepUI extends ASweepUI<RealmVO> {
    declare readonly txtChoose: Label;
    declare readonly txtNeed: Label;
    declare readonly txtExp0: Label;
    declare readonly txtExp1: Label;

    constructor() {
        super("REALM_SWEEP_UI");
    }

    protected get texts() {
        // The keys are the roles that the shared code knows; the labels behind them can be renamed
        // here alone.
        return { amount: this.txtChoose, energy: this.txtNeed, lordExp: this.txtExp0, heroExp: this.txtExp1 };
    }
}
