/*
 * Connects the mission skin's labels to the names that ASweepUI writes to, through a getter that
 * reads them at each access, when the skin's parts are already in place.
 */
import type { Label } from "../../engine/Label";
import type { MissionVO } from "../../model/campaign/MissionVO";
import { ASweepUI } from "./ASweepUI";

export class MissionSweepUI extends ASweepUI<MissionVO> {
    declare readonly txtAmount: Label;
    declare readonly txtEnergy: Label;
    declare readonly txtExpLord: Label;
    declare readonly txtExpHero: Label;

    constructor() {
        super("MISSION_SWEEP_UI");
    }

    protected get texts() {
        return { amount: this.txtAmount, energy: this.txtEnergy, lordExp: this.txtExpLord, heroExp: this.txtExpHero };
    }
}
