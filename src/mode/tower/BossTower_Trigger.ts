/*
 * Draws a random set of tricks for a boss and fires them as its health falls. The constructor
 * builds one template trigger per trick and fills the list with clones that have thresholds of
 * their own; update is passed on to these clones. The tricks move the boss, disable the player's
 * heroes, raise a stat or create weaker copies.
 */
import type { PointData } from "pixi.js";
import { BattleManager } from "../../battle/BattleManager";
import { ConstRole, type RigorKind } from "../../battle/ConstRole";
import { RoleFactory } from "../../battle/factory/RoleFactory";
import type { BaseRole } from "../../battle/role/BaseRole";
import { HPTrigger } from "../../battle/role/HPTrigger";
import { TargetUtils } from "../../battle/target/TargetUtils";
import { Buff } from "../../config/ids/Buff";
import { Lang } from "../../config/Lang";
import type { snum } from "../../core/snum";
import { SoundManager } from "../../core/sound/SoundManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { Ink } from "../../engine/inks";
import { BuffData } from "../../skill/buff/BuffData";
import { ModeText } from "../ModeText";
import { weakCopy } from "../weakCopy";

const RIGORS: RigorKind[] = [ConstRole.RIGOR_ICE, ConstRole.RIGOR_PALSY, ConstRole.RIGOR_STONE, ConstRole.RIGOR_STUN];
/**
 * CRIT and REDUCTION only pick the stat's name for the message; the stat itself is passed to raise
 * separately.
 */
const CRIT = 10;
const REDUCTION = 12;

/** The random abilities of a tower's boss: three to five, triggered as its health falls; one may be drawn twice. */
export class BossTower_Trigger {
    private list: HPTrigger[];

    constructor(private readonly owner: BaseRole) {
        // The methods are handed over unbound, so `this` goes along as their context.
        const tricks = [this.jump, this.freeze, this.harden, this.leap, this.copy, this.rage].map(
            (trick, i) => new HPTrigger(owner, 0.1 * (6 - i), trick, this),
        );
        // A clone's threshold depends on its place, not on its trick: i = 0 gives 0.1 to 0.2, i =
        // 4 gives 0.4 to 0.6. Later entries thus tend to fire earlier in the fight.
        this.list = Array.from({ length: MathUtils.randomIntWithMax(3, 5) }, (_, i) =>
            ArrayUtils.randomOne(tricks).clone(0.1 * MathUtils.randomNum(Math.max(1, i), i + 2)),
        );
    }

    update(): void {
        for (const trigger of this.list) trigger.update();
    }

    private jump(): void {
        this.jumpTo(this.anywhere);
    }

    private jumpTo({ x, y }: PointData): void {
        this.owner.setLocation(x, y);
        SoundManager.audio.play("SKILL_BUFF");
    }

    private freeze(): void {
        // Drawn once before the loop, so all heroes get the same kind for the same time.
        const buff = new BuffData(Buff.STUNNED, MathUtils.randomNum(1, 2), [ArrayUtils.randomOne(RIGORS)]);
        for (const unit of TargetUtils.getCamp(ConstRole.CAMP_FRIEND)) unit.buff.add(buff);
        SoundManager.audio.play("SKILL_BUFF");
    }

    private harden(): void {
        this.raise(this.owner.vo.extraRePhy, 25, REDUCTION);
    }

    private rage(): void {
        this.raise(this.owner.vo.extraCritPhy, 20, CRIT);
    }

    private raise(cell: snum, value: number, att: number): void {
        cell.add(value);
        // Runs after the addition so that the recomputed stats include it. Nothing here takes the
        // bonus back, so harden drawn twice adds 50.
        this.owner.vo.updateAll();
        this.owner.word.addPop(Lang.load(ModeText.ATTRIBUTE_RISES, null, Lang.ATT_NAME[att]), Ink.lack, 20);
        SoundManager.audio.play("SKILL_BUFF");
    }

    /** A ranged boss jumps to a random ranged unit, a melee one to a random point. */
    private leap(): void {
        const { owner } = this;
        // A melee boss gets an empty list, and so does a ranged one that finds no ranged hero;
        // both then jump to a random point.
        const shooters = owner.vo.skinInfo.isFar ? TargetUtils.getCamp(ConstRole.CAMP_FRIEND).filter(({ vo }) => vo.skinInfo.isFar) : [];
        const prey = shooters.length ? ArrayUtils.randomOne(shooters) : null;
        this.jumpTo(prey ?? this.anywhere);
        if (prey) owner.curTarget = prey;
    }

    private copy(): void {
        for (let i = MathUtils.randomIntWithMax(1, 3); i > 0; i--) {
            const { x, y } = this.anywhere;
            // For a boss with 1000 full health and 200 current attack, a copy gets 300 and 60.
            const copy = weakCopy(this.owner, 0.3, 0.3);
            RoleFactory.createMirror(this.owner.camp, copy, x, y, ConstRole.AI_STAND, MathUtils.randomIntWithMax(10, 20));
        }
        SoundManager.audio.play("SKILL_FEN_SHEN");
    }

    private get anywhere(): PointData {
        const { rect } = BattleManager.instance;
        return { x: MathUtils.randRectX(rect), y: MathUtils.randRectY(rect) };
    }

    destroy(): void {
        // With an empty list a late update does nothing.
        this.list = [];
    }
}
