import { Buff } from "../../config/ids/Buff";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffData } from "../buff/BuffData";
import { Skill_Hurt_Obj } from "../Skill_Hurt_Obj";
import { createShadow } from "./parts/createShadow";
import { scatter } from "./parts/scatter";

/** Thunder over the field, with copies of the hero, who may become invincible for a while. */
export class Skill159_Ba_Tian_Lei_Obj extends Skill_Hurt_Obj {
    protected override overCreate(): void {
        const { caster, layer } = this;
        this.setHit(this.clip("main0"), "HIT_THUNDER");
        this.sound = "SKILL_BOOM_LEI";
        this.boom = true;
        for (let i = 0; i < 10; i++) scatter(this.clip(MathUtils.checkOdds(50) ? "main0" : "main1"), layer.obj);
        for (let left = this.getParam(1); left > 0; left--) {
            const x = caster.x + MathUtils.randomIntWithMax(50, 100) * MathUtils.randomDir();
            this.createFenShen(x, caster.y + MathUtils.randomIntWithMax(10, 30) * MathUtils.randomDir());
        }
        if (MathUtils.checkOdds(this.getParam(2))) caster.buff.add(new BuffData(Buff.INVINCIBLE, this.getParam(3)));
        this.countHurt();
        this.setKill();
    }

    createFenShen(x: number, y: number): void {
        createShadow(this, x, y);
    }
}
