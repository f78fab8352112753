/*
 * Turns a look, an action and a moment into the finished markup of one object. The kind picks a
 * drawing from THINGS, and the result gets its outline here, so the drawings don't add one
 * themselves. Grey and dead are built from the standing pose at time 0 and never reach a drawing
 * as actions.
 */
import type { Action, Timing } from "../actions";
import { colourOf, toneOf } from "../draw/colour";
import { group, INK, outlined, oval, patch, place } from "../draw/svg";
import { BUILDINGS } from "./buildings";
import { cart, catapult, chest } from "./machines";
import { scarecrow } from "./scarecrow";

export interface ThingLook {
    kind: string;
    main: string;
    second?: string;
    trim?: string;
    /** The emblem on its board. */
    emblem?: string;
}

/**
 * The drawing files import this as a type only, so they add no import cycle at run time.
 */
export type Drawing = (look: ThingLook, action: Action, time: number) => string;

export const THINGS: Record<string, Drawing> = { ...BUILDINGS, cart, catapult, chest, scarecrow };

export const thingTiming = (action: Action): Timing =>
    action === "dead" || action === "attack"
        ? { pictures: 14, loop: false }
        : { pictures: action === "gray" ? 1 : 8, hold: action === "move" ? 1 : 3, loop: true };
export const THING_BLOW = 8;

/** A figure that is an object: it breaks down in dust instead of dying. */
export function thing(look: ThingLook, action: Action, time: number, contour: number): string {
    // The kind must be a key of THINGS, as the result is called without a check.
    const draw = THINGS[look.kind];
    if (action === "gray") return dull(outlined(draw(look, "stand", 0), contour));
    if (action !== "dead") return outlined(draw(look, action, time), contour);
    const shake = time < 0.35 ? 3 * Math.sin(time * 60) : 0;
    // Stays 0 until 0.25 and reaches 1 at 0.75, with the square making the fall speed up: at 0.5
    // it is only 0.25. Later it grows past 1, which is what removes the wreck below.
    const down = Math.max(0, (time - 0.25) / 0.5) ** 2;
    const wreck = down < 1 ? group(place(shake, 0, -9 * down, 1 + 0.12 * down, Math.max(0.1, 1 - 0.9 * down)), draw(look, "stand", 0)) : "";
    return (wreck && outlined(wreck, contour)) + outlined(rubble(look.main, Math.min(1, down * 1.4)), contour) + dust(time);
}

const RUBBLE = [
    [-46, 16],
    [-20, 24],
    [10, 28],
    [38, 18],
];

/**
 * Nothing shows up to a scale of 0.2, so the heap first appears at a time of about 0.44, while the
 * wreck is still sinking.
 */
const rubble = (colour: string, grown: number): string =>
    grown <= 0.2
        ? ""
        : RUBBLE.map(([x, size], i) =>
              group(
                  place(x, 0, 0, grown),
                  `<path d="M${-size} 0L${-size * 0.7} ${-size * 0.8}L${size * 0.1} ${-size}L${size * 0.8} ${-size * 0.5}L${size} 0Z" fill="${i % 2 ? "#a8713f" : colour}" stroke="${INK}" stroke-width="1.9"/>`,
              ),
          ).join("");

const dust = (time: number): string =>
    [-60, -34, -8, 20, 46, 66]
        .map((x, i) => {
            // The puffs start at 0.2, 0.24 or 0.28 and each lasts 0.5, so the last has faded by
            // 0.78 and only rubble remains.
            const grown = Math.min(1, Math.max(0, (time - 0.2 - 0.04 * (i % 3)) / 0.5));
            const size = 8 + 26 * grown;
            return grown > 0 && grown < 1
                ? patch(oval(x * (0.7 + 0.5 * grown), -10 - 26 * grown, size, size * 0.86), "#f4e6cc", 0.85 * (1 - grown))
                : "";
        })
        .join("");

/** The same drawing in grey: a building that is not active yet. */
export const dull = (content: string): string =>
    content.replace(/([#_])([0-9a-f]{6})\b/g, (whole, mark, hex) => {
        // The pattern also takes six hex digits after an underscore and keeps that mark, so a name
        // ending in a colour changes in step with the colour. Short forms such as #fff pass
        // through unchanged.
        const [lightness, chroma, hue] = toneOf(`#${hex}`);
        return whole === INK ? whole : mark + colourOf([lightness * 0.86 + 0.05, chroma * 0.1, hue]).slice(1);
    });
