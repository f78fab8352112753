import { BuffObj } from "../BuffObj";

/** Burning: damage at intervals and a lower attack. */
export class Debuff217_Dian_Ran_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("ATK", -Math.floor(this.percent(1, this.vo.baseATK.v)));
    }

    protected override onProcess(): void {
        this._target.setDirectHurt(this.getParam(0));
    }
}
