/*
 * Builds the SVG markup of towers, tents and spikes as strings joined from back to front, so a
 * later piece covers an earlier one. An entry of BUILDINGS is found by its key and depends only on
 * look, action and time, with the ground at y 0 and height running towards negative y. A single
 * pulse during the attack drives the glow and the movement, while the flags follow time in any
 * action.
 */
import { lineOf, shade, tint } from "../draw/colour";
import { member } from "../draw/member";
import { group, oval, patch, path, place, solid, stroke } from "../draw/svg";
import { GOLD } from "../people/look";
import { EMBLEMS } from "./emblems";
import { flag } from "./flag";
import type { Drawing } from "./thing";

const PLANK = "#b5743f";
const BEAM = "#9a5c36";
const CANVAS = "#fff0d4";

/**
 * A full sine per unit of time gives 0 at both 0 and 1, so a loop closes without a jump.
 */
const wave = (time: number): number => Math.sin(time * Math.PI * 2) * 3;
/** A short flash of what the building does, around the middle of its attack. */
const burst = (action: string, time: number): number => (action === "attack" ? Math.max(0, 1 - Math.abs(time - 0.6) / 0.3) : 0);

/** The round board with the emblem, glowing while the building acts. */
const board = (x: number, y: number, colour: string, emblem: string | undefined, power: number): string =>
    patch(oval(x, y, 21 + 18 * power), tint(colour), 0.6 * power) +
    solid(oval(x, y, 21), GOLD, "metal") +
    solid(oval(x, y, 17), tint(colour, 2), "soft") +
    (emblem ? group(place(x, y, 0, 1 + 0.25 * power), member(EMBLEMS, emblem)) : "");

export const BUILDINGS: Record<string, Drawing> = {
    tower: ({ main, emblem }, action, time) => {
        // Reaches 1 at time 0.6, is 0.5 at 0.45 and stays 0 up to 0.3 and from 0.9 on. A 0 counts
        // as false further down, which keeps the window dark outside the flash.
        const power = burst(action, time);
        return (
            flag(4, -176, main, wave(time)) +
            solid("M-40 0L-30 -100H-20L-28 0ZM28 0L20 -100H30L40 0Z", BEAM, "side") +
            solid("M-36 -36L30 -78L32 -70L-34 -28ZM36 -36L-30 -78L-32 -70L34 -28Z", PLANK, "under") +
            solid("M-48 -100L-44 -134H44L48 -100C20 -92 -20 -92 -48 -100Z", PLANK, "side") +
            stroke("M-28 -133L-30 -97M-10 -133V-94M10 -133V-94M28 -133L30 -97", lineOf(PLANK), 1.9) +
            patch("M-34 -152H34V-134H-34Z", power ? tint(main, 1 + power) : "#3a2430") +
            solid("M-38 -158H-31V-133H-38ZM31 -158H38V-133H31Z", BEAM, "side") +
            solid("M-48 -138H48V-131H-48Z", GOLD, "metal") +
            board(0, -116, main, emblem, power) +
            solid("M-66 -148C-44 -156 -22 -170 -14 -186H18C24 -170 46 -156 66 -148L62 -142C24 -152 -24 -152 -62 -142Z", main, "under") +
            stroke("M-30 -162Q-12 -170 -8 -184M30 -162Q14 -170 10 -184M0 -151V-185", lineOf(main), 2) +
            stroke("M-61 -144C-24 -153 24 -153 61 -144", GOLD, 3.4) +
            solid("M-18 -190H22V-184H-18Z", GOLD, "metal")
        );
    },
    tent: ({ main, emblem }, action, time) => {
        // Up to 8 units, taken from the left x values and added to the right ones: the doorway
        // grows from -22..24 to -30..32 at its foot. The cloths stay joined at the top, since
        // their tip at y -68 does not use it.
        const open = burst(action, time) * 8;
        return (
            flag(2, -116, GOLD, wave(time)) +
            solid("M-82 0L-70 -56C-40 -74 -14 -96 0 -122C16 -96 44 -74 72 -56L84 0C40 8 -40 8 -82 0Z", main, "side") +
            stroke("M-36 -78L-44 4M38 -78L46 4", lineOf(main), 2) +
            patch(path`M${-22 - open} 5L0 -66L${24 + open} 5Z`, "#3a2430") +
            solid(path`M${-26 - open} 5C${-20 - open} -20 -10 -44 0 -68C-2 -40 ${-8 - open} -14 ${-12 - open} 6Z`, CANVAS, "side") +
            solid(path`M${28 + open} 5C${24 + open} -20 12 -44 0 -68C4 -40 ${12 + open} -14 ${16 + open} 6Z`, CANVAS, "under") +
            solid(
                "M-76 -52C-42 -70 -14 -92 0 -120C16 -92 44 -70 78 -52L74 -38L60 -48L48 -32L34 -46L20 -30L4 -46L-12 -30L-26 -46L-42 -32L-56 -48L-72 -38Z",
                CANVAS,
                "under",
            ) +
            stroke("M-72 -44L-56 -54L-42 -38L-26 -52L-12 -36L4 -52L20 -36L34 -52L48 -38L60 -54L74 -44", GOLD, 2.6) +
            solid(oval(1, -120, 7), GOLD) +
            (emblem ? board(0, -78, main, emblem, burst(action, time)) : "")
        );
    },
    /** Iron spikes in a wooden ring; they leap up when they strike. */
    spikes: ({ main, second = "#c8ccd8" }, action, time) => {
        // Used as the vertical scale. A spike has its foot at y 0, so only the tip rises: a height
        // of 40 becomes 62 at the peak.
        const up = 1 + 0.55 * burst(action, time);
        const spike = (x: number, y: number, height: number, lean: number): string =>
            group(
                place(x, y, lean, 1, up),
                solid(path`M-9 0L0 ${-height}L9 0Z`, second, "side") + stroke(path`M1 -4L1 ${-height + 10}`, "#fff", 2, 0.8),
            );
        // The ring is painted in two parts with the front row between them, so the spikes seem to
        // rise from inside it. The lean is taken from x, which fans them outwards.
        return (
            [-44, -15, 15, 44].map((x, i) => spike(x, -22, i % 3 ? 44 : 36, x * 0.3)).join("") +
            solid("M-70 -16C-66 -30 66 -30 70 -16C66 2 -66 2 -70 -16Z", main, "under") +
            stroke("M-62 -18C-40 -26 40 -26 62 -18", shade(main, 2), 5, 0.7) +
            [-58, -30, 0, 30, 58].map((x, i) => spike(x, -8 + (i % 4 ? 6 : 0), 40, x * 0.4)).join("") +
            solid("M-70 -12C-40 2 40 2 70 -12L68 0C40 11 -40 11 -68 0Z", main, "side") +
            [-48, -16, 16, 48].map(x => solid(oval(x, 2 - Math.abs(x) * 0.05, 3.4), GOLD, "ball", 1.5)).join("")
        );
    },
};
