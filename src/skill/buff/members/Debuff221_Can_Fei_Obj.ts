import { BuffObj } from "../BuffObj";

/** Lowers rate of fire and speed. */
export class Debuff221_Can_Fei_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("ROF", -this.getParam(0));
        this.change("SPD", -Math.ceil(this.percent(0, this.vo.baseSPD.v)));
    }
}
