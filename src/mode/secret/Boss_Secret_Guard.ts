/*
 * Models an enemy whose moves are unlocked by earlier defeats and set off by his falling health.
 * The constructor picks the moves that the number of wins allows and wraps each in a trigger, and
 * updateAlive polls the triggers while he lives. The moves then shift him over the field, bring in
 * a weaker helper or speed up his attacks.
 */
import type { PointData } from "pixi.js";
import { BattleManager } from "../../battle/BattleManager";
import { ConstRole } from "../../battle/ConstRole";
import { RoleFactory } from "../../battle/factory/RoleFactory";
import { BaseRole } from "../../battle/role/BaseRole";
import { HPTrigger } from "../../battle/role/HPTrigger";
import { SkillManaType } from "../../battle/role/SkillManaType";
import { TargetUtils } from "../../battle/target/TargetUtils";
import type { BattleRoleVO } from "../../battle/vo/BattleRoleVO";
import { SoundManager } from "../../core/sound/SoundManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { weakCopy } from "../weakCopy";

/** Increase of the attack speed, in percent. */
const FRENZY = 100;

/** The guard of the secret room; each victory over him teaches him another trick. */
export class Boss_Secret_Guard extends BaseRole {
    private readonly _tricks: HPTrigger[];

    constructor(
        wins: number,
        private readonly role: BattleRoleVO,
    ) {
        super(ConstRole.CAMP_ENEMY, role);
        // Three wins give the leap at 0.8 of his health, two copies at 0.6 and the rage at 0.4.
        // Two wins give the leap and one copy, and no wins leave the list empty.
        const tricks: [wins: number, threshold: number, trick: () => void][] = [
            [1, 0.8, this.leap],
            [2, 0.6, this.copy],
            [3, 0.6, this.copy],
            [3, 0.4, this.rage],
        ];
        // The moves are listed as bare methods, so the guard is also passed as the context they
        // are called with.
        this._tricks = tricks.filter(([from]) => wins >= from).map(([, threshold, trick]) => new HPTrigger(this, threshold, trick, this));
    }

    protected override updateAlive(): void {
        super.updateAlive();
        for (const trick of this._tricks) trick.update();
    }

    /** Jumps to a random ranged unit, else to a random point. */
    private leap(): void {
        const shooters = TargetUtils.getCamp(this.targetCamp).filter(({ vo }) => vo.skinInfo.isFar);
        // The length is tested first so that nothing is drawn from an empty list; null then
        // selects the random point.
        const prey = shooters.length ? ArrayUtils.randomOne(shooters) : null;
        const { x, y } = prey ?? anywhere();
        this.setLocation(x, y);
        // A jump to a random point keeps the target he already had.
        if (prey) this._curTarget = prey;
        SoundManager.audio.play("SKILL_BUFF");
    }

    private copy(): void {
        const { x, y } = anywhere();
        const copy = RoleFactory.createRole(this.camp, weakCopy(this, 0.5, 0.5), x, y, ConstRole.AI_STAND);
        const { skillID } = this.role.baseInfo;
        // A guard without a skill makes copies without one; otherwise the copy gets the same skill
        // at the same level.
        if (skillID > 0) {
            copy.skill.create(skillID, this.role.argData.skillLv);
            copy.skill.setAuto(SkillManaType.SHARE);
        }
        EffectManager.addMovieClip("SEQ_CAME_UP", copy.x, copy.centerY, copy.layer.front);
    }

    private rage(): void {
        this.role.curROF.v += FRENZY;
    }
}

function anywhere(): PointData {
    const { rect } = BattleManager.instance;
    return { x: MathUtils.randRectX(rect), y: MathUtils.randRectY(rect) };
}
