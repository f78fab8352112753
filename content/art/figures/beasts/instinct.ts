import type { Action } from "../actions";
import { between, type Key } from "../keys";

/** The pose of a beast's body. */
export interface BeastPose {
    x: number;
    y: number;
    tilt: number;
    headX: number;
    headY: number;
    /** The head's turn in degrees. */
    neck: number;
    jaw: number;
    phase: number;
    gallop: number;
    sway: number;
    shut: number;
    happy: number;
    claw: number;
    /** How far it has collapsed; 1 lies on the ground. */
    sink: number;
}

const STILL: BeastPose = {
    ...{ x: 0, y: 0, tilt: 0, headX: 0, headY: 0, neck: 0, jaw: 0 },
    ...{ phase: 0, gallop: 0, sway: 0, shut: 0, happy: 0, claw: 0, sink: 0 },
};

/** Crouch back, leap with open jaws, three strokes of the claw. */
const LEAP: Key<BeastPose>[] = [
    [0.3, { jaw: 0.3 }],
    [0.4, { x: -14, tilt: -12, headX: -5, neck: -12, sway: -4 }],
    [0.42, { x: -15, y: 0 }],
    [0.48, { jaw: 1, claw: 0 }],
    [0.5, { y: -14 }],
    [0.56, { x: 26, tilt: 12, headX: 10, neck: 8, sway: 10, jaw: 0.9 }],
    [0.6, { y: -2, claw: 1 }],
    [0.7, { x: 24, tilt: 6, jaw: 0.1 }],
    [0.78, { claw: 0 }],
    [1, { x: 0, y: 0, tilt: 0, headX: 0, neck: 0, sway: 0, jaw: 0 }],
];

/** It rears, sinks on its legs and drops its head; it never turns over. */
const COLLAPSE: Key<BeastPose>[] = [
    [0.1, { shut: 1 }],
    [0.2, { x: -12, y: -16, tilt: -20, neck: -22, jaw: 1, sway: -8 }, "out"],
    [0.3, { sink: 0 }],
    [0.48, { y: 0, tilt: 8, sink: 1, neck: 20, jaw: 0.6 }, "in"],
    [0.6, { tilt: -2, sink: 0.8, neck: 8 }],
    [0.76, { tilt: 0, sink: 1, neck: 16, jaw: 0 }],
    [1, { x: -14, sway: 6 }],
];

export function beastPose(action: Action, time: number): BeastPose {
    const [sin, cos] = [Math.sin(time * Math.PI * 2), Math.cos(time * Math.PI * 2)];
    const hop = Math.abs(sin);
    switch (action) {
        case "move":
            return {
                ...STILL,
                ...{ gallop: 1, phase: time, y: -6 * hop, tilt: 4 * Math.sin(time * Math.PI * 2 + 0.8) },
                ...{ headY: 2 * cos, neck: -3 * sin, sway: 5 + 3 * cos },
            };
        case "attack":
            return between(LEAP, time, STILL);
        case "dead":
            return between(COLLAPSE, time, STILL);
        case "win":
            return { ...STILL, y: -14 * hop, tilt: -7 * hop, neck: -6 * hop, happy: 1, jaw: 0.5, sway: 6 * cos };
        default:
            return { ...STILL, headY: 0.9 * (1 - cos), sway: 4 * sin, neck: 1.5 * sin };
    }
}
