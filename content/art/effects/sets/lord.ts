import { group, place } from "../../figures/draw/svg";
import { gate, lamp } from "../draw/creatures";
import { bolt, rising, seal } from "../draw/elements";
import { glow, ring, twinkle } from "../draw/flashes";
import { constant } from "../draw/marks";
import { blast } from "../draw/scenes";
import { GOLD, THUNDER } from "../draw/tones";
import { at, circling, during, type Effects, effect, held, loop, once, over, swell, veil } from "../effect";

/** Skills of the lord himself, which he learns as talents. */
// biome-ignore format: one part a line
export const TALENTS: Effects = {
    SKILL301: effect("skill", once(22,
        during(0, 14, bolt(330, GOLD, { seed: 4, width: 1.7 })),
        during(0, 12, at(-70, 6, bolt(250, THUNDER, { seed: 7, width: 0.8 }))),
        during(2, 14, at(80, -6, bolt(250, THUNDER, { seed: 9, width: 0.8 }))),
        during(1, 22, blast(260, GOLD)),
    )),
    SKILL303: effect("skill", {
        show: once(26,
            during(0, 27, seal(290, GOLD, { come: 0.5, go: 1.1, turn: 0 })),
            during(6, 200, circling(8, 170, 84, i => time => group(place(0, 0, 0, 1, over(Math.min(1, time * 10))), gate(i)))),
        ),
        loop: held(3, loop(24, circling(8, 170, 84, i => () => gate(i)), at(0, -34, rising(6, 160, 60, 3, twinkle(22, GOLD))))),
    }),
    SKILL304: effect("skill", once(36,
        during(0, 36, at(0, -30, time => group(
            place(0, -26 * time),
            veil(swell(time, 0.15, 0.75), constant(glow(120, GOLD))(0) + lamp(time)),
        ))),
        during(0, 16, ring(90, GOLD)),
    )),
};
