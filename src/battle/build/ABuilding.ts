/*
 * Gives buildings their common life cycle on top of BaseRole: sleep places one and turns it grey,
 * confirmActive wakes it, setHurt takes damage and checkDead starts its death. The end of the
 * death clip then sets kill. Subclasses decide when to wake it, using the _delay timer that this
 * class owns and destroys but does not start or update.
 */
import { Point } from "pixi.js";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ShakeEffect } from "../../ui/effects/ShakeEffect";
import { ConstRole } from "../ConstRole";
import { BaseRole } from "../role/BaseRole";
import { RoleEvent } from "../role/RoleEvent";
import type { BattleVO } from "../vo/BattleVO";
import type { HurtData } from "../vo/HurtData";
import { BaseBuildView } from "./BaseBuildView";

/** A building on the field: it stands where it was built, and sleeps until it wakes. */
export abstract class ABuilding extends BaseRole {
    /**
     * Filled by sleep and used as the fixed position, so a subclass can put the building back on
     * it.
     */
    protected readonly _bornP = new Point();
    /** Until it wakes. */
    protected readonly _delay = new FixTimer();
    /**
     * Stays true after death, which is why searchable checks isDeadKill as well.
     */
    protected _active = false;

    constructor(camp: number, vo: BattleVO) {
        super(camp, vo);
        this.buff.disabled = true;
        this.move.disabled = true;
    }

    protected override createView(): void {
        this._view = new BaseBuildView();
    }

    protected sleep(x: number, y: number): void {
        this._bornP.set(x, y);
        this.location = this._bornP;
        this.changeStatus(ConstRole.AI_GRAY);
    }

    protected confirmActive(): void {
        this._active = true;
        this.changeStatus(ConstRole.AI_STAND);
        EffectManager.addMovieClip("SEQ_CAME_UP", this.x, this.y, this.layer.front, 1, 2);
        SoundManager.audio.play("SKILL_BUFF");
    }

    /** A building never dodges, and takes no buffs from a hit. */
    override setHurt(packet: HurtData): void {
        // A packet without an owner passes this test, because undefined equals no camp; hits from
        // the building's own camp end here.
        const { owner } = packet;
        if (this.isDeadKill || owner?.camp === this.camp) return;
        const value = packet.value.v;
        if (value > 0) {
            // An attacker whose favour is this building's id does a fifth more: 100 becomes 120.
            // The packet itself keeps its 100, so others struck by it are not affected.
            const razes = owner?.vo.baseInfo.favour === this._vo.baseInfo.id;
            this.countHurt(razes ? 1.2 * value : value, packet.type.v, packet.noDef);
            this.dispatchRoleEvent(RoleEvent.HURT, packet);
        }
        this.showHit(packet);
    }

    protected override handleSource(): void {}

    protected override overAniComplete(): void {
        if (this._status === ConstRole.AI_DEAD) this.kill = true;
    }

    protected override checkDead(): void {
        // The isDead test keeps the sound and the shaking from starting again when another hit
        // arrives during the death clip.
        if (this.isDead || this._vo.curHP.v > 0) return;
        this.changeStatus(ConstRole.AI_DEAD);
        this._view.setExtraVisible(false);
        SoundManager.audio.play("SKILL_BOOM_WATER");
        ShakeEffect.create(true);
    }

    override get searchable(): boolean {
        return this._active && !this.isDeadKill;
    }

    override destroy(): void {
        super.destroy();
        this._delay.destroy();
    }
}
