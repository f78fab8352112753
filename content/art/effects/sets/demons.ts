import { group, place } from "../../figures/draw/svg";
import { darkMoon, tentacles } from "../draw/creatures";
import { cracks, rising, seal, smoke } from "../draw/elements";
import { burst, ring } from "../draw/flashes";
import { bubble } from "../draw/things";
import { EARTH, SHADOW } from "../draw/tones";
import { at, during, type Effects, effect, into, moved, once, out } from "../effect";

/** The masters of the tower. */
// biome-ignore format: one part a line
export const DEMONS: Effects = {
    SKILL701: effect("skill", once(34,
        during(0, 34, cracks(200, SHADOW)),
        during(4, 34, tentacles),
        during(11, 24, ring(210, SHADOW)),
        during(4, 18, smoke(8, 190, EARTH, { rise: 0.08 })),
    )),
    SKILL702: effect("skill", once(30,
        during(0, 24, time => group(place(0, -20 - 34 * out(time)), seal(84, SHADOW, { turn: 300, come: 0.2, go: 0.95 })(time))),
        during(0, 24, at(0, 0, time => rising(6, 60, 80, 4, bubble(14, SHADOW))(time))),
        during(22, 30, burst(120, SHADOW)),
    )),
    SKILL703: effect("skill", once(22,
        during(0, 10, moved([-50, -210], [0, -16], darkMoon, into)),
        during(9, 20, at(0, -14, burst(110, SHADOW, { spikes: 13 }))),
        during(9, 22, ring(140, SHADOW)),
        during(10, 22, smoke(6, 100, SHADOW)),
    )),
};
