/*
 * Makes a wandering role whose health is a number of hits, not an amount of damage. The ways of
 * being hurt lead to takeOne, cures do nothing, and setFixPos turns a wanderer into a runner that
 * vanishes at its goal.
 */
import { ConstRole } from "../../battle/ConstRole";
import type { BattleVO } from "../../battle/vo/BattleVO";
import type { HurtData } from "../../battle/vo/HurtData";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AWanderer } from "../AWanderer";

/** A sheep: every hit, however strong, costs it one point of health. */
export class RoleSheep extends AWanderer {
    /** It is removed after it has crossed the field. */
    private oneWay = false;

    constructor(vo: BattleVO) {
        super(vo);
        this.buff.disabled = true;
    }

    /** Sends it across the field. */
    setFixPos(x: number, y: number): void {
        this.move.setTargetP(x, y);
        this.changeStatus(ConstRole.AI_PATROL);
        this.oneWay = true;
    }

    protected override handleArrive(): void {
        if (!this.oneWay) {
            super.handleArrive();
            return;
        }
        // A runner that gets across is removed directly, without passing through takeOne and its
        // checkDead.
        this._vo.curHP.setv(0);
        this.kill = true;
        EffectManager.addMovieClip("SEQ_SMOKE", this.x, this.centerY, this.layer.front);
    }

    override setHurt(packet: HurtData): void {
        // Hits from its own camp are ignored, but a packet without an owner still counts.
        if (this.isDeadKill || packet.owner?.camp === this.camp) return;
        // A packet with a value of 0 is shown as a hit but costs no health.
        if (packet.value.v > 0) this.takeOne();
        this.showHit(packet);
    }

    override setDirectHurt(): void {
        if (!this.isDeadKill) this.takeOne();
    }

    override countHurt(): void {
        this.setDirectHurt();
    }

    override setCure(): void {}

    private takeOne(): void {
        this._vo.changeHP(-1, true);
        this.checkDead();
    }
}
