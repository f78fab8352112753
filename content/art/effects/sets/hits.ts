/*
 * Defines the short flashes for a unit that is hit, as named variants under SEQ_HIT plus a
 * separate SEQ_HIT_SWORD effect. Most variants open with a burst or a cut at 0 and let sparks,
 * smoke or splinters follow a few counts later, so the blow reads before its debris.
 */
import { cut, drifting, flame, rock, slash, smoke, thrown } from "../draw/elements";
import { burst, ring, sparks } from "../draw/flashes";
import { fire } from "../draw/things";
import { BLOOD, FIRE, GOLD, ICE, POISON, SHADOW, SMOKE, STEEL } from "../draw/tones";
import { type Art, at, during, type Effects, effect, once } from "../effect";

/**
 * Shared by the variant inside SEQ_HIT and by the effect of the same name, so an edit changes
 * both. The cuts lean opposite ways, -38 and 34, and the second starts 2 later, so they read as
 * two strokes that cross.
 */
const swords = once(
    12,
    during(0, 10, cut(104, -38, STEEL, 0.13)),
    during(2, 12, cut(92, 34, STEEL, 0.12)),
    during(1, 12, sparks(6, 96, STEEL, { seed: 9 })),
);
/**
 * Cycles through three sizes by index: 13, 18, 23, then 13 again. SEQ_HIT_BREAK passes it to
 * thrown uncalled, so its splinters differ in size.
 */
const shard = (i: number): Art => rock(13 + (i % 3) * 5, STEEL);

/** Shown on a unit that is hit, at the middle of its body. */
// biome-ignore format: one part a line
export const HITS: Effects = {
    SEQ_HIT: effect("battle", {
        SEQ_HIT_GOLD: once(12, during(0, 9, burst(78, GOLD)), during(1, 12, sparks(8, 118, GOLD))),
        SEQ_HIT_BLUE: once(12,
            during(0, 9, burst(70, ICE, { spikes: 9 })),
            during(0, 12, ring(104, ICE, { flat: 0.8, width: 0.1 })),
            during(1, 12, sparks(6, 108, ICE)),
        ),
        SEQ_HIT_GREEN: once(14, during(0, 8, burst(66, POISON, { spikes: 9 })), during(2, 14, smoke(5, 84, POISON, { rise: 0.4 }))),
        SEQ_HIT_RED: once(12,
            during(0, 10, cut(118, -24, BLOOD, 0.16)),
            during(0, 9, burst(58, BLOOD, { spikes: 8 })),
            during(2, 12, sparks(7, 112, BLOOD)),
        ),
        SEQ_HIT_PURPLE: once(14,
            during(0, 10, burst(74, SHADOW, { spikes: 10 })),
            during(1, 14, slash(96, 200, -60, SHADOW, { width: 0.2 })),
        ),
        SEQ_HIT_FIRE: once(16,
            during(0, 16, at(0, 26, flame(46, 70, FIRE, { flickers: 2 }))),
            during(3, 16, drifting(4, 40, 40, 3, fire(7), { rise: 34 })),
        ),
        SEQ_HIT_FIREBALL: once(14, during(0, 9, burst(80, FIRE)), during(3, 14, smoke(6, 88, SMOKE, { seed: 4 }))),
        SEQ_HIT_FIRE_BOOM: once(18,
            during(0, 11, burst(124, FIRE, { spikes: 14 })),
            during(1, 12, ring(150, FIRE)),
            during(4, 18, smoke(8, 128, SMOKE)),
            during(2, 14, sparks(9, 164, FIRE, { width: 0.035 })),
        ),
        SEQ_HIT_BREAK: once(14, during(0, 8, burst(76, STEEL, { spikes: 9 })), during(1, 14, thrown(7, 120, 54, 6, shard))),
        SEQ_HIT_SWORD: swords,
    }),
    SEQ_HIT_SWORD: effect("battle", swords),
};
