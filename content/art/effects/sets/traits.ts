/*
 * Builds three skill effects that play once, each laying parts over one another in time windows
 * within its length; in SKILL622 the dragon runs until 24 while splash and ring join it from 14
 * and 15.
 */
import { drifting, flame, splash } from "../draw/elements";
import { burst, ring } from "../draw/flashes";
import { veiled } from "../draw/pieces";
import { dragon } from "../draw/spirits";
import { flake } from "../draw/things";
import { FIRE, ICE, WATER } from "../draw/tones";
import { during, type Effects, effect, once } from "../effect";

/**
 * The height comes to -120 + 160 * time - 120 * part: part 0 sinks from -120 to 40, while part 1
 * follows 120 higher and swings 28 sideways instead of 12.
 */
const waterDragon = dragon((part, time) => [Math.sin(part * 9 - time * 5) * (12 + part * 16), -150 + 160 * time + part * -120 + 30], {
    main: "#3a9ce8",
    belly: "#d8f6ff",
    trim: "#b8ecff",
    thick: 12,
});

/** Traits of the tower's masters and of helpers. */
// biome-ignore format: one part a line
export const TRAITS: Effects = {
    SKILL600: effect("skill", once(16,
        during(0, 16, drifting(5, 46, 36, 3, flake(20, ICE), { rise: 20, share: 0.7 })),
        during(0, 10, burst(54, ICE)),
    )),
    SKILL621: effect("skill", once(24, during(0, 24, flame(60, 84, FIRE, { flickers: 3 })), during(0, 10, ring(90, FIRE)))),
    SKILL622: effect("skill", once(30,
        during(0, 24, veiled(waterDragon)),
        during(14, 28, splash(110, 60, WATER)),
        during(15, 30, ring(130, WATER)),
    )),
};
