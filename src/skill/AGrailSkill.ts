import { ConstRole } from "../battle/ConstRole";
import { Ink } from "../engine/inks";
import { EffectManager } from "../ui/effects/EffectManager";
import { ASkill } from "./ASkill";

/** The skill of a grail, used by the hero who carries it. */
export class AGrailSkill extends ASkill {
    override showName(): void {
        const { owner } = this;
        if (!owner) return;
        const colour = this.camp === ConstRole.CAMP_FRIEND ? Ink.good : Ink.bad;
        const x = owner.x - owner.view.scale * owner.width;
        EffectManager.addWordText(this.baseInfo.name, x, owner.y - owner.height, this.layer.front, colour, 12, 1, true);
    }
}
