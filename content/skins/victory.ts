import { image } from "./kitButtons";
import { named, type Part, put, stack } from "./kitLayout";

// What the windows at the end of a battle are made of; they are 960 wide.

const middle = (width: number): number => Math.floor((960 - width) / 2);

/** The word of victory lands on its ribbon, and a paper unrolls below; then comes the group with what was won. */
export const victoryPaper = (w: number, h: number, won: Part, top: number): Part[] => [
    put(image("RAYS_png", 760, 760, "imgShine"), { left: 100, top: -300 }),
    put({ is: "image", name: "imgFlag", key: "FRAME_RED_png", w, h }, { left: middle(w), top: 84 }),
    put({ is: "image", name: "imgTitle", key: "RIBBON_png", w: 500, h: 110 }, { left: 230, top: 16 }),
    put(image("WORD_WIN_png", 325, 100, "imgWord"), { left: 318, top: 10 }),
    put({ ...named("group", won), middle: true }, { left: middle(won.w as number), top }),
];

/** Rays that turn, and before them a ribbon with stars and a title. */
export const victoryRibbon = (rays: number, top: number, ...title: Part[]): Part[] => [
    put(image("RAYS_png", 620, 620, "imgShine"), { left: 170, top: rays }),
    put(
        {
            ...named(
                "groupWord",
                stack(
                    put(image("STAR_BIG_png", 84), { left: 208, top: 0 }),
                    put(image("STAR_BIG_png", 64), { left: 128, top: 18 }),
                    put(image("STAR_BIG_png", 64), { left: 308, top: 18 }),
                    put(image("RIBBON_png", 500, 110), { left: 0, top: 58 }),
                    ...title,
                ),
            ),
            w: 500,
            h: 170,
            middle: true,
        },
        { left: 230, top },
    ),
];

export const wordOfVictory = (): Part => put(image("WORD_WIN_png", 325, 100), { left: 88, top: 52 });

/** A dark band between two lines. */
export const band = (top: number, h: number): Part[] => [
    put(image("BAND_png", 960, h), { left: 0, top }),
    put(image("DIVIDER_png", 640, 12), { left: 160, top: top - 6 }),
    put(image("DIVIDER_png", 640, 12), { left: 160, top: top + h - 6 }),
];
