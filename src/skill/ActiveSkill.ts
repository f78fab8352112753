/*
 * Spends a use of the skill through handleExeEnd, works out an aim and has SkillManager start the
 * effect there. Confirming a skill runs the whole path, while a direct call of releaseFree enters
 * it after handleExeEnd. When a friendly hero's skill is confirmed, a global event follows the
 * release.
 */
import { BattleManager } from "../battle/BattleManager";
import { ConstRole } from "../battle/ConstRole";
import { SkillManager } from "../battle/manager/SkillManager";
import { RoleEvent } from "../battle/role/RoleEvent";
import { TargetUtils } from "../battle/target/TargetUtils";
import { SkillInforVO } from "../config/hero/SkillInforVO";
import { SkillRange } from "../config/hero/SkillRange";
import { EventManager } from "../core/EventManager";
import { EventName } from "../core/EventName";
import { MathUtils } from "../core/utils/MathUtils";
import { type Aim, ASkill } from "./ASkill";

/** A skill that is released, and creates an effect on the field. */
export class ActiveSkill extends ASkill {
    protected override confirmExe(arg: Aim | null): void {
        this.handleExeEnd();
        this.releaseFree(arg);
        if (this.baseInfo.label === SkillInforVO.HERO && this.camp === ConstRole.CAMP_FRIEND)
            EventManager.dispatchEvent(EventName.RELEASE_HERO_SKILL);
    }

    /** Releases the skill without cost. */
    releaseFree(arg: Aim | null = null): void {
        this.release(this.initArg(arg));
        this.owner?.dispatchRoleEvent(RoleEvent.DISPATCH_ACTIVE, this);
        this.showName();
    }

    protected release([x, y]: Aim): void {
        SkillManager.instance.create(this.camp, this)?.start(x, y);
    }

    /** The default aim for automatic use: the target for skills with damage, else the owner's own position. */
    protected initArg(arg: Aim | null): Aim {
        if (arg) return arg;
        // Skills that are not aimed start at 0, 0, so only aimed ones need an owner or a target.
        if (this.baseInfo.rangeType !== SkillRange.AIMED) return [0, 0];
        const { owner } = this;
        if (!owner) {
            const { rect } = BattleManager.instance;
            return [MathUtils.randRectX(rect), MathUtils.randRectY(rect)];
        }
        // Without hurtData the bracket is falsy and the owner's own position is taken. With it,
        // the current target comes first, then a random one, and the owner again if neither
        // exists.
        const { x, y } = (this.hurtData && (owner.curTarget ?? TargetUtils.randomOne(owner))) || owner;
        return [x, y];
    }
}
