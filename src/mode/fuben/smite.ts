/*
 * Damage by share of health, and the red flash that goes with it.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { Ink } from "../../engine/inks";
import { EffectManager } from "../../ui/effects/EffectManager";

/** Removes a share of a unit's full health, ignoring defence. */
export function smite(target: BaseRole, share: number): void {
    EffectManager.addMovieClip("SEQ_HIT_RED", target.x, target.centerY, target.layer.front);
    // A share of 0.05 takes 100 from 2000; shares above 1 exceed full health.
    target.setDirectHurt(share * target.vo.maxHP.v);
}

export function flashRed(sound: string | null = null): void {
    EffectManager.addScreenColor(Ink.bad, 500, sound);
}
