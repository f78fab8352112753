import { ConstRole } from "../battle/ConstRole";
import { Ink } from "../engine/inks";
import { EffectManager } from "../ui/effects/EffectManager";
import { ASkill } from "./ASkill";

/** What a grail gives its bearer. */
export class AGrailSkill extends ASkill {
    override showName(): void {
        const { owner } = this;
        if (!owner) return;
        const colour = this.camp === ConstRole.CAMP_FRIEND ? Ink.good : Ink.bad;
        const x = owner.x - owner.view.scale * owner.width;
        EffectManager.addWordText(this.baseInfo.name, x, owner.y - owner.height, this.layer.front, colour, 12, 1, true);
    }
}
