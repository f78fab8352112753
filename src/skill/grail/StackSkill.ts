import type { Buff } from "../../config/ids/Buff";
import { MathUtils } from "../../core/utils/MathUtils";
import { AGrailSkill } from "../AGrailSkill";
import { BuffData } from "../buff/BuffData";

/** May add a buff to those that the hero already has, up to a maximum number. */
export abstract class StackSkill extends AGrailSkill {
    protected abstract readonly buffID: Buff;

    override execute(): void {
        const { buff } = this.caster;
        if (buff.getBuffNum(this.buffID) >= this.getParam(3) || !MathUtils.checkOdds(this.getParam(0))) return;
        buff.add(new BuffData(this.buffID, this.getParam(2), [this.getParam(1)]));
        this.showName();
    }
}
