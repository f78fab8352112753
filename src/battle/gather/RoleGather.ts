/*
 * Lets a unit work a gather point with the states that other units use for fighting. Standing
 * picks a random point of its material, tracking walks there, and attacking runs a timer that
 * takes the yield. Each override falls back to BaseRole when isActive is false, so the same unit
 * fights in battles without gathering. Points belong to GatherManager and may vanish at any step,
 * which is why isGatherExist is asked again before a point is used.
 */
import { Material } from "../../config/ids/Material";
import { Skill } from "../../config/ids/Skill";
import { LoopTimer } from "../../core/timer/LoopTimer";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { ConstRole } from "../ConstRole";
import { BaseRole } from "../role/BaseRole";
import { Role_Gather_View } from "../role/Role_Gather_View";
import type { BattleVO } from "../vo/BattleVO";
import { GatherManager } from "./GatherManager";
import type { GatherObj } from "./GatherObj";

/** The skill that increases the yield of each material. */
const SKILLS: Readonly<Record<number, Skill>> = { [Material.WOOD]: Skill.FELLING, [Material.ORE]: Skill.MINING };

/** Gathers by itself where a battle has something to gather, and fights elsewhere. */
export class RoleGather extends BaseRole {
    private point: GatherObj | null = null;
    private readonly timer = new LoopTimer();

    constructor(
        camp: number,
        vo: BattleVO,
        readonly kind: Material,
    ) {
        // `kind` and the fields above are assigned only after this call, so nothing that it runs
        // may rely on them.
        super(camp, vo);
        this.timer.start(2, this.handleGather, this);
    }

    protected override createView(): void {
        this._view = new Role_Gather_View();
    }

    private handleGather(): void {
        const { point } = this;
        if (!point || !this.isGatherExist) return;
        const manager = GatherManager.instance;
        const isWood = this.kind === Material.WOOD;
        const ours = this.camp === ConstRole.CAMP_FRIEND;
        // Limited to the rest of the point: a swing worth 4 takes 3 from a point with 3 left,
        // which removes it without a tip.
        const value = Math.min(point.curNum.v, this.gatherNum);
        // Only the player's side adds to the stock. Enemy gatherers drain the same points, and
        // their tip shows the amount as a loss.
        if (ours) manager.gain(isWood, value);
        if (!manager.take(point, value) && point.inScreen) manager.createTip(isWood, ours ? value : -value, this.x, this.y - this.height);
    }

    protected override overUpdateStatus(): void {
        super.overUpdateStatus();
        // The timer moves only in the attack state, so walking to a point yields nothing.
        if (this.isActive && this._status === ConstRole.AI_ATTACK) this.timer.update();
    }

    protected override updateOut(): void {
        if (!this.isActive) {
            super.updateOut();
            return;
        }
        this.out.update();
        if (this.out.isFinish) this.changeStatus(ConstRole.AI_STAND);
    }

    protected override updateStand(): void {
        if (!this.isActive) {
            super.updateStand();
            return;
        }
        const manager = GatherManager.instance;
        // With no point left the unit stays standing, since isActive does not depend on the list.
        // This also keeps randomOne from getting an empty array.
        if (!manager.hasType(this.kind)) return;
        this.point = ArrayUtils.randomOne(manager.getList(this.kind));
        this.changeStatus(this.isViewGather ? ConstRole.AI_ATTACK : ConstRole.AI_TRACK);
    }

    protected override updateTrack(): void {
        if (!this.isActive) {
            super.updateTrack();
            return;
        }
        this._trackTimer.update();
        // Someone else may have emptied the point on the way; standing then picks another.
        if (!this.point || !this.isGatherExist) {
            this.changeStatus(ConstRole.AI_STAND);
            return;
        }
        this.move.setTargetP(this.point.x, this.point.y);
        this.move.updateToPoint(true);
        if (this.isViewGather) this.changeStatus(ConstRole.AI_ATTACK);
    }

    protected override handleSource(attacker: BaseRole): void {
        if (!this.isActive) super.handleSource(attacker);
    }

    /**
     * While gathering, the frames of the swing do nothing, because the yield comes from the timer.
     */
    protected override onAttackProcess(frame: number): void {
        if (!this.isActive) super.onAttackProcess(frame);
    }

    protected override changeAttack(): void {
        // The view is mirrored to face the point; at an equal `x` it faces left, with -1.
        if (!this.isActive) super.changeAttack();
        else if (this.point) this._view.scale = this.point.x > this.x ? 1 : -1;
    }

    /**
     * If the point still exists and is in reach, no state is set and the unit goes on in the
     * attack state.
     */
    protected override handleAttackEnd(): void {
        if (!this.isActive) super.handleAttackEnd();
        else if (this.isDead) return;
        else if (!this.isGatherExist) this.changeStatus(ConstRole.AI_STAND);
        else if (!this.isViewGather) this.changeStatus(ConstRole.AI_TRACK);
    }

    /** The amount that each swing yields. */
    get gatherNum(): number {
        const skill = this.skill.getByID(SKILLS[this.kind]);
        if (!skill) return 1;
        // Rolls the odds on every read, so read it once per swing. With a first parameter of 4 the
        // result is 4, or 8 when the roll succeeds.
        return skill.getParam(0) * (MathUtils.checkOdds(skill.getParam(1)) ? 2 : 1);
    }

    /** Whether its gather point is in reach. */
    get isViewGather(): boolean {
        if (!this.point) return false;
        const reach = this._vo.curRange.v;
        // The reach is half as deep as it is wide: with 60, a point 50 to the side and 20 down is
        // in reach, but one 40 down is not.
        return Math.abs(this.point.x - this.x) <= reach && Math.abs(this.point.y - this.y) <= reach / 2;
    }

    get isGatherExist(): boolean {
        // `point` keeps its reference after the point is removed, so only the list tells whether
        // it is still there.
        return this.point !== null && GatherManager.instance.list.includes(this.point);
    }

    get isActive(): boolean {
        const { has_wood, has_mine } = GatherManager.instance;
        return this.kind === Material.WOOD ? has_wood : has_mine;
    }

    override destroy(): void {
        super.destroy();
        this.timer.destroy();
        this.point = null;
    }
}
