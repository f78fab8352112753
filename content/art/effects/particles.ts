/*
 * Describes weather as data: a small SVG drawing for one particle, the canvas it is rendered on,
 * and the settings for spawning and moving it. The drawing is centred on the origin and has to fit
 * the canvas, which cuts off what lies beyond half its width and height.
 */
import type { ParticleSettings } from "../../../src/engine/Particles";
import { leaf } from "./draw/things";
import { LEAF } from "./draw/tones";
import { TOWN_PARTICLES } from "./town";

interface Particles {
    groups: string[];
    w: number;
    h: number;
    draw: () => string;
    settings: ParticleSettings;
}

/**
 * Lies at y -40 to -30, above 0, so that what falls from it enters from the top.
 */
const SKY = { x: -60, y: -40, w: 1080, h: 10 };

/**
 * Later spreads win, so the given settings replace defaults whole: a life of [5, 8] takes the
 * place of [7, 11]. Size 0.75 gives particles between 0.375 and 0.675.
 */
const leaves = (groups: string, size: number, rate: number, settings: Partial<ParticleSettings> = {}): Particles => ({
    groups: groups.split(" "),
    w: 34,
    h: 26,
    draw: () => leaf(24, LEAF)(0),
    settings: {
        ...{
            rate,
            most: 40,
            life: [7, 11],
            area: SKY,
            direction: [60, 110],
            speed: [45, 80],
            sway: { far: 26, time: 3.2 },
            turn: [-90, 90],
        },
        ...{ size: [0.5 * size, 0.9 * size], alpha: [0, 1, 1, 1, 0], ahead: 9 },
        ...settings,
    },
});

/** Weather, which lasts as long as the scene. */
export const PARTICLES: Record<string, Particles> = {
    PARTICLE_RAIN: {
        ...{ groups: ["battle"], w: 4, h: 46 },
        // From -22 to 22 on a canvas 46 high, which leaves 1 unit free at both ends.
        draw: () => '<path d="M0 -22Q2 14 0 22Q-2 14 0 -22Z" fill="#d8f2ff"/>',
        settings: {
            ...{
                rate: 130,
                most: 120,
                life: [0.55, 0.75],
                area: { x: -40, y: -60, w: 1300, h: 60 },
                direction: [100, 102],
                speed: [820, 980],
            },
            ...{ size: [0.7, 1.1], alpha: [0.5, 0.75, 0.6], ahead: 1 },
        },
    },
    PARTICLE_SNOW: {
        ...{ groups: ["battle"], w: 14, h: 14 },
        draw: () => '<circle r="6" fill="#fff" opacity=".45"/><circle r="4.4" fill="#fff"/>',
        settings: {
            ...{ rate: 16, most: 120, life: [6, 9], area: SKY, direction: [80, 105], speed: [60, 110], sway: { far: 18, time: 2.6 } },
            ...{ size: [0.4, 1.1], alpha: [0.95, 0.95, 0.9, 0], ahead: 8 },
        },
    },
    PARTICLE_DUEL_LEAVE_BACK: leaves("duel", 0.75, 2),
    PARTICLE_DUEL_LEAVE_FRONT: leaves("duel", 1, 1.4, { speed: [80, 130], life: [5, 8], colours: ["#ffffff", "#ffd98a", "#ffb46a"] }),
    ...TOWN_PARTICLES,
};
