import type { HurtData } from "../../battle/vo/HurtData";
import { Ink } from "../../engine/inks";
import { ASkill } from "../ASkill";

/** Doubles the damage of an attack after a number of normal ones. */
export class Skill620_Wu_Shu extends ASkill {
    private blows = 0;

    protected override confirmExe(packet: HurtData): void {
        if (this.blows++ < this.getParam(0)) return;
        this.blows = 0;
        packet.value.setv(2 * packet.value.v);
        this.owner?.word.addPop(this.baseInfo.name, Ink.good);
    }
}
