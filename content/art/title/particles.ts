/*
 * Describes the leaves, smoke and sparks of the title as data: each entry pairs a small SVG
 * drawing with the settings for its movement. Both layers of leaves come from `falling` and differ
 * only in size, speed and rate, so those at the back are smaller and slower than those in front.
 * Nothing is drawn on loading; `draw` builds its markup when it is called.
 */
import type { ParticleSettings } from "../../../src/engine/Particles";
import { circle, gradient, group, line, path } from "../svg";

/**
 * One kind of particle. `draw` paints in a box of `w` by `h` with its corner at 0, 0, so the shape
 * has to stay inside.
 */
interface Flying {
    settings: ParticleSettings;
    w: number;
    h: number;
    draw(): string;
}

const leaf = (): string =>
    path("M2 14Q4 3 17 2Q28 1 30 9Q25 20 12 19Q6 19 2 14Z", gradient(["#ffffff", "#e8d8c8"], "fall"), {
        stroke: "#5a2208",
        "stroke-width": 1.6,
        "stroke-linejoin": "round",
    }) + line("M2 14Q14 12 27 8M10 13L14 17M16 11L21 15M12 12L13 7M18 10L19 5", "#5a2208", 1.1, { opacity: 0.55 });

/** From the upper edge of the usual stage and of what wide screens show beside it. */
const falling = (size: [number, number], speed: [number, number], rate: number): Flying => ({
    w: 32,
    h: 22,
    draw: leaf,
    settings: {
        rate,
        most: 60,
        life: [11, 15],
        area: { x: -260, y: -40, w: 1300, h: 20 },
        direction: [52, 74],
        speed,
        sway: { far: 26, time: 3.4 },
        turn: [-110, 110],
        size,
        alpha: [0, 1, 1, 1, 1, 0.9, 0],
        colours: ["#ffb648", "#ee7424", "#ffd25a", "#e8542a", "#f79a3a"],
        ahead: 12,
    },
});

/** Particle systems by name: `NAME_png` and `NAME_json`. */
export const FLYING: Record<string, Flying> = {
    PARTICLE_LEAVE_BACK: falling([0.3, 0.5], [44, 62], 1.6),
    PARTICLE_LEAVE_FRONT: falling([0.6, 1], [62, 88], 1.3),
    /** Over a beacon. */
    PARTICLE_TITLE_SMOKE: {
        w: 80,
        h: 80,
        // The five discs overlap and each fades out towards its rim, so they melt into one puff.
        // Together they span 8 to 73 across and 8 to 72 down, within the box of 80.
        draw: () =>
            group(
                [
                    [40, 42, 30],
                    [26, 46, 18],
                    [55, 48, 18],
                    [36, 26, 18],
                    [50, 30, 16],
                ]
                    .map(([x, y, r]) => circle(x, y, r, gradient(["#ffffff", "#ffffff/.85@.6", "#ffffff/0"], "round")))
                    .join(""),
            ),
        settings: {
            rate: 3.2,
            most: 40,
            life: [6, 8],
            area: { x: -5, y: -4, w: 10, h: 6 },
            direction: [-98, -78],
            speed: [24, 32],
            gravity: { x: 2.6, y: 0 },
            sway: { far: 5, time: 4 },
            turn: [-14, 14],
            size: [0.3, 0.42],
            shrink: 3.2,
            alpha: [0, 0.5, 0.44, 0.34, 0.2, 0],
            colours: ["#8a5a48", "#9a6a54", "#7a4a3e"],
            ahead: 8,
        },
    },
    PARTICLE_TITLE_SPARK: {
        w: 12,
        h: 12,
        // The disc touches all four sides of the box; its gradient ends fully transparent, so no
        // cut edge shows.
        draw: () => circle(6, 6, 6, gradient(["#ffffff", "#ffe08a@.4", "#ff9a2a/0"], "round")),
        settings: {
            rate: 5,
            most: 20,
            life: [1, 2.2],
            area: { x: -12, y: -14, w: 24, h: 10 },
            direction: [-120, -60],
            speed: [22, 60],
            gravity: { x: 10, y: -6 },
            sway: { far: 4, time: 1 },
            size: [0.3, 0.7],
            shrink: 0.3,
            alpha: [1, 1, 0],
            add: true,
            ahead: 2,
        },
    },
};
