import { group, place } from "../../figures/draw/svg";
import { blot, scrollPicture, spiral, toad } from "../draw/creatures";
import { bolt, drifting, seal, smoke } from "../draw/elements";
import { burst, cel, fill, glow, ring } from "../draw/flashes";
import { constant } from "../draw/marks";
import { ghostHand } from "../draw/pieces";
import { brushed, grown, heart, lightBlade } from "../draw/things";
import { GOLD, ICE, POISON, ROSE, SHADOW, SMOKE, STEEL, THUNDER } from "../draw/tones";
import { at, during, type Effects, effect, loop, once } from "../effect";

/** Battle items. */
// biome-ignore format: one part a line
export const ITEMS: Effects = {
    SKILL501: effect("skill", once(40,
        during(0, 40, smoke(14, 260, ROSE, { rise: 0.12, flat: 0.5, ball: 0.17 })),
        during(2, 40, drifting(7, 220, 60, 3, constant(brushed("Z", 30, SHADOW, { come: 0, go: 1 })), { rise: 60, turn: 20 })),
    )),
    SKILL504: effect("skill", {
        main: once(26,
            during(0, 26, seal(190, SHADOW, { turn: 140 })),
            during(2, 24, at(0, 0, grown(() => group("scale(1.9)", ghostHand(0)), 0.4, 0.8))),
            during(12, 26, ring(250, SHADOW)),
        ),
        shadow: loop(16,
            time => group(place(0, 0, 0, 1, 0.55), cel(blot(time), SHADOW.deep, SHADOW.ink, 2)),
            at(0, 2, time => group(place(0, 0, 12 * Math.sin(time * 6.28), 0.62), ghostHand(0))),
        ),
        hole: loop(18, time => `<ellipse rx="46" ry="21" fill="${SHADOW.ink}"/><ellipse rx="40" ry="16" cy="2" fill="#0c0614"/>${group(place(0, 0, 0, 1, 0.44), constant(spiral(86, SHADOW))(0))}${[-24, 2, 24].map((x, i) => group(place(x, 4 + i * 2, 14 * Math.sin(time * 6.28 + i), 0.4), ghostHand(0))).join("")}`),
    }),
    SKILL505: effect("skill", loop(24,
        time => group(
            place(0, -128 + 5 * Math.sin(time * 6.28), 90),
            constant(glow(110, ICE, { alpha: 0.6 }))(0) + lightBlade(84, ICE, 0.24)(0),
        ),
        at(0, 0, time => [0, 1, 2, 3].map(i => { const a = (time / 4 + i / 4) * Math.PI * 2; return group(place(Math.cos(a) * 58, -30 + Math.sin(a) * 16, 90), lightBlade(46, STEEL, 0.26)(0)); }).join("")),
    )),
    SKILL506: effect("skill", once(44,
        during(0, 44, at(0, -20, scrollPicture)),
        during(8, 26, ring(320, ROSE, { width: 0.06 })),
        during(8, 44, drifting(12, 280, 70, 4, heart(24, ROSE), { rise: 70, turn: 0 })),
    )),
    SKILL510: effect("skill", {
        main: loop(24, toad),
        smoke: once(18, during(0, 18, smoke(8, 130, POISON, { rise: 0.15, ball: 0.17 }))),
    }),
    SKILL513: effect("skill", {
        cloud: loop(2,
            constant(smoke(9, 150, SMOKE, { rise: 0, flat: 0.3, seed: 5 }), 0.3),
            at(-14, 6, () => fill("M0 0L14 0L8 12L18 12L-2 36L4 18L-6 18Z", GOLD.light)),
        ),
        // it plays 50 below the hero's feet, where the lightning strikes
        thunder: once(16,
            during(0, 13, at(0, -50, bolt(420, THUNDER, { seed: 2, width: 1.3 }))),
            during(1, 11, at(0, -50, burst(110, THUNDER))),
            during(1, 16, at(0, -50, ring(220, THUNDER))),
        ),
    }),
};
