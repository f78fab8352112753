import { group, place } from "../../figures/draw/svg";
import { chains, dagger, fireBall, jar } from "../draw/creatures";
import { drifting, flame, seal, slash, smoke, spikes } from "../draw/elements";
import { burst, ring, sparks, twinkle } from "../draw/flashes";
import { turned } from "../draw/marks";
import { blast } from "../draw/scenes";
import { arrow, fire, landing, weapon } from "../draw/things";
import { DUST, FIRE, GOLD, HEALTH, ICE, POISON, ROSE, SHADOW, STONE } from "../draw/tones";
import { at, during, type Effects, effect, into, moved, once, out, strewn, together, veil, within } from "../effect";

/** Effects of the grails' skills. */
// biome-ignore format: one part a line
export const GRAILS: Effects = {
    SKILL422: effect("skill", once(34, during(0, 34, strewn(11, 400, 190, 5, 0.5, i => together(
        time => (time < 0.5 ? moved([-70, -230], [0, 0], at(0, 0, fireBall(26), { turn: 73 }))(time * 2) : ""),
        within(0.5, 1, burst(60 + (i % 3) * 12, FIRE, { flat: 0.7 })),
    ))))),
    SKILL423: effect("skill", once(32,
        during(0, 10, moved([0, 0], [0, -96], fire(14), out)),
        during(9, 28, at(0, -96, sparks(18, 240, FIRE, { width: 0.05 }))),
        during(9, 24, at(0, -96, sparks(14, 170, ICE, { width: 0.05, seed: 8 }))),
        during(9, 18, at(0, -96, burst(120, GOLD, { spikes: 14 }))),
        during(14, 32, at(0, -70, drifting(10, 190, 60, 3, twinkle(24, ROSE), { rise: -40 }))),
    )),
    SKILL424: effect("skill", once(26,
        during(0, 7, at(0, 0, landing(90, jar, 1))),
        during(6, 26, blast(190, POISON, { cloud: POISON })),
    )),
    SKILL425: effect("skill", once(36,
        ...[16, 19, 22, 25, 28].map((start, i) => during(start - 12, start + 7, at((i - 2) * 24, (i % 2) * 12 - 6, dagger(i)))),
        ...[16, 19, 22, 25, 28].map((start, i) => during(start, start + 8, at((i - 2) * 24, -10, burst(54, HEALTH, { seed: i })))),
    )),
    SKILL426: effect("skill", once(24,
        ...[4, 9, 14].map((start, i) => during(start, start + 10, at(0, -20 + i * 4, slash(210, i % 2 ? 330 : -30, i % 2 ? -30 : 330, GOLD, { flat: 0.5, width: 0.2 })))),
        during(4, 24, ring(220, DUST, { width: 0.05 })),
    )),
    SKILL427: effect("skill", once(32,
        during(0, 7, moved([-200, -200], [0, 0], at(0, 0, arrow(130, ICE, 3.4), { turn: 45 }), into)),
        during(4, 14, burst(230, ICE)),
        during(4, 20, ring(300, ICE)),
        during(4, 32, strewn(7, 210, 90, 3, 0.95, i => spikes(80 + (i % 3) * 20, 110 + (i % 2) * 30, ICE))),
    )),
    SKILL428: effect("skill", once(30,
        during(0, 26, time => group(
            place(-70, -20, -120 + 130 * into(Math.min(1, time * 2.6))),
            veil(
                time > 0.7 ? (1 - time) * 3.3 : 1,
                weapon("hammer", { size: 1.7, colour: "#e0642c" })(0) + at(74, 0, turned(90, flame(44, 66, FIRE, { come: 0, flickers: 4 })))(time),
            ),
        )),
        during(9, 30, at(30, 0, blast(200, FIRE))),
    )),
    SKILL429: effect("skill", once(34,
        during(0, 34, strewn(8, 260, 110, 4, 0.94, i => spikes(90 + (i % 3) * 20, 130 + (i % 2) * 40, STONE))),
        during(0, 18, smoke(9, 300, DUST, { rise: 0.1 })),
        during(2, 16, ring(320, DUST)),
    )),
    SKILL430: effect("skill", once(36,
        during(0, 36, seal(190, SHADOW, { turn: 90 })),
        during(0, 36, chains),
        ...[9, 19, 29].map(start => during(start, start + 10, ring(210, SHADOW, { width: 0.1 }))),
    )),
};
