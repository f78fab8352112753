/*
 * Builds one flag picture for each character of LETTERS. A character's place sets both its key and
 * its cloth: the first becomes IMG_FLAG1_png. A letter put in anywhere but at the end would shift
 * the flags of the troops after it.
 */
import { inked, letters } from "../letters";
import { BRONZE, INK } from "../palette";
import { circle, ellipse, gradient, path, rect, type Stops } from "../svg";
import type { Picture, Pictures } from "./picture";

/** The letters on the troops' flags, from the first troop to the last. */
const LETTERS = "刀枪弓盾矿弩藤骑樵舞哨医道虎锤狼火水投吹陷象帆凉鬼死校";

/**
 * Taken in turn by the remainder of the index: the sixth flag, at index 5, has the first cloth
 * again.
 */
const CLOTHS: Stops[] = [
    ["#8ad0ff", "#2a78c8@.5", "#174a86"],
    ["#ffb08a", "#d8371f@.5", "#8a160c"],
    ["#c9f58a", "#4ba31c@.5", "#24600f"],
    ["#ffe98a", "#e8941a@.5", "#9a520a"],
    ["#e8c0ff", "#8a3ed8@.5", "#4a1a86"],
];

/** A flag beside a barrack; its pole stands at (17, 55). */
const flag = (letter: string, cloth: Stops): Picture => ({
    w: 60,
    h: 60,
    // The cloth is drawn after the pole and the letter last, since later shapes cover earlier
    // ones.
    draw: () =>
        ellipse(17, 56, 9, 3, "#000", { opacity: 0.3 }) +
        rect(15, 5, 4, 51, 1.5, gradient(["#f2c890", "#7a4420"], "right"), { stroke: INK, "stroke-width": 1.6 }) +
        circle(17, 4.5, 3.2, gradient(BRONZE), { stroke: INK, "stroke-width": 1.4 }) +
        path("M19 8Q34 3 44 8T57 8L50 20L57 33Q50 37 43 33T19 34Z", gradient(cloth), {
            stroke: INK,
            "stroke-width": 2,
            "stroke-linejoin": "round",
        }) +
        path("M22 11Q34 7 43 11", "none", { stroke: "#fff", "stroke-width": 1.8, "stroke-linecap": "round", opacity: 0.5 }) +
        inked(letters(letter, 35, 28, { font: "print", size: 18 }), ["#ffffff", "#fff0c0"], INK, 3),
});

/** Troop flags by troop id less 100. */
export const FLAGS: Pictures = Object.fromEntries(
    [...LETTERS].map((letter, i) => [`IMG_FLAG${i + 1}_png`, flag(letter, CLOTHS[i % CLOTHS.length])]),
);
