import { AssetDict } from "../../../core/load/AssetDict";
import { EffectManager } from "../../../ui/effects/EffectManager";
import { BuffObj } from "../BuffObj";

/** Burning: damage at intervals, by points or as a share of the health. */
export class Debuff225_Ran_Shao_Obj extends BuffObj {
    protected override onProcess(): void {
        const { _target: target } = this;
        if (target.isDead) return;
        target.setDirectHurt(this.getParam(1) >= 1 ? this.percent(0, this.vo.maxHP.v) : this.getParam(0));
        EffectManager.addMovieClip(AssetDict.getHitSeq("SEQ_HIT_FIRE"), target.x, target.centerY, this.layer.front);
    }
}
