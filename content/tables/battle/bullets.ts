/*
 * Gives each projectile named in BULLETS its flight type and the numbers that type needs. The ids
 * come from BULLETS, so a renamed or removed name fails to compile here.
 */
import type { BulletInforVORow } from "../../../src/config/hero/BulletInforVO";
import { BULLETS } from "../bullets";
import type { HitSound } from "../sounds";

/**
 * Widens the row type so that the sound is checked against the known HitSound names.
 */
interface Bullet extends BulletInforVORow {
    /**
     * Set on the three projectiles with an aoe, all of them of type ARC.
     */
    hit_sound?: HitSound;
}

const HOMING = 1;
const ARC = 2;
/**
 * Has a size in place of a speed; breath is the one projectile of this type.
 */
const BEAM = 3;

/**
 * A name added to BULLETS needs a row here by hand, since the compiler does not check that this
 * list is complete.
 */
export const bullet: Bullet[] = [
    { id: BULLETS.arrow, type: ARC, speed: 480 },
    { id: BULLETS.bolt, type: HOMING, speed: 620 },
    { id: BULLETS.stone, type: ARC, speed: 360, aoe: 60, hit_sound: "HIT_STONE" },
    { id: BULLETS.dart, type: HOMING, speed: 560 },
    { id: BULLETS.spirit, type: HOMING, speed: 360 },
    { id: BULLETS.fireBall, type: HOMING, speed: 400 },
    { id: BULLETS.petals, type: HOMING, speed: 340 },
    { id: BULLETS.herbs, type: ARC, speed: 360 },
    { id: BULLETS.charm, type: HOMING, speed: 380 },
    { id: BULLETS.wind, type: HOMING, speed: 460 },
    { id: BULLETS.boulder, type: ARC, speed: 320, aoe: 90, hit_sound: "SKILL_BOOM0" },
    { id: BULLETS.towerArrow, type: HOMING, speed: 640 },
    { id: BULLETS.towerFire, type: ARC, speed: 380, aoe: 60, hit_sound: "SKILL_BURN" },
    { id: BULLETS.feather, type: HOMING, speed: 440 },
    { id: BULLETS.breath, type: BEAM, size: 200 },
    { id: BULLETS.ice, type: HOMING, speed: 400 },
];
