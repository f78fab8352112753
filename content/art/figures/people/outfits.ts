/*
 * Builds each torso as one SVG string by joining shapes from back to front, so the order of the
 * terms decides what covers what. Coordinates start at the hips: x grows ahead, negative y goes up
 * to the shoulders near -40, and hems hang at positive y. An outfit is picked by name and given
 * colours and sway, and it usually paints a skirt or hem, then the chest, then collar and sash
 * over the joins. Sway is subtracted from the x of loose edges, so they trail while the waist
 * stays put. Shapes are drawn for one build, and the caller scales them.
 */
import { lineOf, shade, tint } from "../draw/colour";
import { oval, patch, path, type Shading, solid, stroke } from "../draw/svg";
import type { PersonLook } from "./look";

/**
 * Colours and movement for one drawing of an outfit, put together anew by dressed in person.ts
 * from the look and the pose.
 */
export interface Cloth {
    main: string;
    second: string;
    /**
     * Trim colour, but dress and belly use it for the whole sash and its loose end.
     */
    edge: string;
    /**
     * Read only by outfits that leave the neck or chest bare.
     */
    skin: string;
    /** How far loose cloth lags behind. */
    sway: number;
}

/**
 * Runs from the shoulders down to y 3, just below the hips, so a sash can cover its lower edge.
 * The side panels of vest repeat its flanks point for point, so a change here has to be made there
 * too.
 */
const CHEST = "M-18 -38C-8 -43 10 -43 18 -38C23 -26 22 -12 20 3L-20 3C-23 -12 -24 -26 -18 -38Z";

/**
 * Ends at x -21.5 and 21.5, wider than the chest's 20 at the waist, and sags to about y 6 in the
 * middle. That hides the seam between chest and skirt, so it has to come after both.
 */
const sash = (colour: string): string => solid("M-21 -5C-8 -1 10 -1 21 -5L21.5 3C10 7 -8 7 -21.5 3Z", colour, "under");

/**
 * The buckle is centred on x 7, not 0, which fits a body turned slightly ahead.
 */
const belt = (colour: string, buckle: string): string =>
    sash(colour) + solid("M1 -6H13L14 5L7 8L0 5Z", buckle, "metal") + patch(oval(7, 0, 2.4), "#d8362f");

const tasset = (colour: string, d: string, shading: Shading = "under"): string => solid(d, colour, shading);

/** Skirt and side plates of a suit of armour. */
const skirt = ({ main, second, edge, sway }: Cloth): string =>
    solid(path`M-20 0C-24 10 ${-27 - sway * 0.6} 18 ${-28 - sway} 25L${24 - sway * 0.4} 25C25 16 23 8 20 0Z`, second, "side") +
    tasset(main, path`M-21 -2L-8 0L${-11 - sway * 0.6} 21L${-28 - sway * 0.8} 18C-26 10 -23 4 -21 -2Z`) +
    tasset(main, path`M9 0L21 -2C24 6 26 12 ${27 - sway * 0.3} 18L${12 - sway * 0.3} 21Z`) +
    solid(path`M-5 0L10 0L${11 - sway * 0.4} 19L${3 - sway * 0.5} 26L${-6 - sway * 0.5} 19Z`, second, "under") +
    stroke(path`M${-4 - sway * 0.4} 16L${3 - sway * 0.5} 21.5L${9 - sway * 0.4} 16`, edge, 2) +
    stroke(path`M-22 6L-10 8M-24 12L${-11 - sway * 0.3} 14.6M12 8L23 6M12.4 14.6L25 12`, lineOf(main), 1.5, 0.85) +
    stroke(path`M${-28 - sway * 0.8} 17.4L${-11 - sway * 0.6} 20.4M${12 - sway * 0.3} 20.4L${27 - sway * 0.3} 17.4`, edge, 2.2);

/** Skirts of a robe, open in front over a panel. */
const gown = ({ main, second, edge, sway }: Cloth): string =>
    solid(
        path`M-20 -2C${-26 - sway * 0.3} 12 ${-30 - sway * 0.8} 24 ${-31 - sway * 1.3} 36C${-16 - sway} 41 ${12 - sway} 41 ${28 - sway * 0.8} 36C${27 - sway * 0.5} 22 24 8 20 -2Z`,
        main,
        "side",
    ) +
    stroke(path`M-10 8Q${-14 - sway * 0.5} 22 ${-15 - sway} 37M16 10Q${18 - sway * 0.4} 22 ${18 - sway * 0.8} 36`, lineOf(main), 1.6, 0.8) +
    solid(path`M-1 0L15 0C${19 - sway * 0.4} 14 ${18 - sway * 0.6} 26 ${17 - sway} 34L${0 - sway} 35C0 22 1 12 -1 0Z`, second, "under") +
    stroke(path`M${1 - sway * 0.9} 29.5Q${9 - sway * 0.9} 31 ${17 - sway * 0.9} 28.5`, edge, 2.4) +
    stroke(path`M${-30 - sway * 1.25} 32Q${-16 - sway} 37 ${-1 - sway} 36`, edge, 2.4);

/** Torsos around the hips, skirts included; arms and legs come on top and below. */
export const OUTFITS: Record<NonNullable<PersonLook["wear"]>, (cloth: Cloth) => string> = {
    /** Rows of scales. */
    lamellar: cloth => {
        // The skirt goes first so that the chest overlaps its top, and the belt goes last to cover
        // where they meet. Scales lie on the chest but under the collar.
        const { main, second, edge } = cloth;
        return (
            skirt(cloth) +
            solid(CHEST, main) +
            SCALES.map(d => stroke(d, lineOf(main), 1.5, 0.85)).join("") +
            solid("M-12 -41C-2 -47 14 -47 20 -40L15 -33C8 -36 0 -36 -8 -33Z", second, "under") +
            belt(second, edge)
        );
    },
    /** A polished breastplate with a mirror. */
    plate: cloth => {
        // The edge line retraces the sides and bottom of the breastplate in the opposite direction
        // with nearly the same control points, so reshape the two together.
        const { main, second, edge } = cloth;
        return (
            skirt(cloth) +
            solid(CHEST, main) +
            solid("M-13 -36C-4 -40 12 -40 18 -35C21 -26 18 -15 6 -13C-8 -14 -15 -24 -13 -36Z", tint(main, 0.9), "metal") +
            stroke("M-13 -35C-15 -24 -8 -14 6 -13C18 -15 21 -26 18 -35", edge, 2.4) +
            solid(oval(4, -25, 6.5), edge, "metal") +
            patch(oval(5, -26, 2.6), "#e8433c") +
            solid("M-10 -42C-2 -47 14 -47 19 -41L16 -35C8 -38 0 -38 -8 -35Z", second, "under") +
            belt(second, edge)
        );
    },
    // The second lapel is painted over the first, which gives the crossed front. The cord starts
    // at a fixed point and its end moves more than its middle: at sway 2 it ends at x 16 instead
    // of 17.
    robe: cloth => {
        const { main, second, edge, skin, sway } = cloth;
        return (
            gown(cloth) +
            solid(CHEST, main) +
            solid("M-6 -42L20 -38L17 -30L6 -12L-10 -38Z", "#fff8ec", "flat", 1.5) +
            patch("M0 -43L15 -41L11 -31Z", skin) +
            solid("M-15 -41L-8 -42C0 -30 8 -18 19 -8L14 -2C2 -12 -9 -26 -15 -41Z", second, "under") +
            solid("M14 -41L20 -37C18 -28 12 -18 6 -12L2 -18C8 -25 12 -32 14 -41Z", second, "under") +
            belt(second, edge) +
            stroke(path`M16 4q${2 - sway * 0.3} 8 ${1 - sway * 0.5} 16`, "#5fd0a8", 3)
        );
    },
    // Shares the lapel and neck paths with robe, so a new neckline must be changed in both. The
    // loose sash end keeps its top fixed: at sway 4 its lower corners go from x 4 and -6 to 0 and
    // -10.
    dress: cloth => {
        const { main, second, edge, skin, sway } = cloth;
        return (
            gown(cloth) +
            solid(CHEST, main) +
            solid("M-2 -42L20 -36L16 -28L8 -16L-6 -36Z", second, "flat", 1.5) +
            patch("M0 -43L15 -41L11 -31Z", skin) +
            solid("M-15 -41L-8 -42C0 -30 8 -18 19 -8L14 -2C2 -12 -9 -26 -15 -41Z", second, "under") +
            solid("M14 -41L20 -37C18 -28 12 -18 6 -12L2 -18C8 -25 12 -32 14 -41Z", second, "under") +
            sash(edge) +
            solid(path`M-2 0L6 -1L${4 - sway} 22L${-6 - sway} 20Z`, edge, "under", 1.6)
        );
    },
    /** An open vest over a bare chest. */
    vest: ({ main, second, edge, skin, sway }) =>
        solid("M-20 -2C-24 6 -26 12 -26 17L-10 19L0 16L12 19L26 16C25 8 22 2 20 -2Z", second, "side") +
        solid(CHEST, skin) +
        stroke("M-2 -22q6 4 14 -1M4 -14v8", shade(skin, 1.3), 1.7) +
        solid("M-18 -38L-6 -41C-8 -26 -8 -12 -8 3L-20 3C-23 -12 -24 -26 -18 -38Z", main, "side") +
        solid("M10 -41L18 -38C23 -26 22 -12 20 3L14 3C16 -12 14 -28 10 -41Z", main, "under") +
        stroke("M-8 -39C-10 -26 -10 -12 -10 2", edge, 2.2) +
        sash(second) +
        solid(path`M8 0L15 -1L${17 - sway} 16L${9 - sway} 17Z`, second, "under", 1.6),
    /** The same over a belly. */
    belly: ({ main, second, edge, skin, sway }) =>
        solid("M-20 -2C-24 6 -26 12 -26 17L-12 20L0 15L10 20L26 16C25 8 22 2 20 -2Z", second, "side") +
        solid(CHEST, skin) +
        solid("M-16 -34L-6 -41C-6 -26 -4 -12 -2 4L-20 3C-24 -10 -24 -24 -16 -34Z", main, "side") +
        solid("M-6 -16C-2 -28 20 -28 24 -13C25 0 14 6 4 5C-6 4 -10 -6 -6 -16Z", skin) +
        patch(oval(11, -8, 1.5, 2), shade(skin, 2)) +
        stroke("M-2 -27q5 3 9 -1q5 4 9 0", shade(skin, 1.4), 1.7) +
        solid("M-21 -2C-8 6 12 8 22 0L22.5 6C10 13 -8 11 -21.5 6Z", edge, "under") +
        solid(path`M6 5L13 5L${15 - sway} 21L${7 - sway} 20Z`, edge, "under", 1.6),
    /** A strap across a bare chest. */
    bare: ({ main, second, edge, skin }) =>
        solid("M-20 -2C-24 6 -26 12 -26 17L-12 20L0 15L10 20L26 16C25 8 22 2 20 -2Z", main, "side") +
        solid(CHEST, skin) +
        stroke("M-12 -24Q-2 -17 6 -23Q13 -18 19 -23M6 -23V-14", shade(skin, 1.4), 1.9) +
        stroke("M0 -9h4M10 -9h4", shade(skin, 1.4), 1.7) +
        solid("M-20 -36L-10 -41L20 -8L18 0Z", second, "under") +
        belt(edge, edge),
    // Only the outer corners of the torn hem move, the rear one by the full sway and the front one
    // by half. The cord ends are stroked twice along one path, 4.6 wide and then 2.4, which leaves
    // 1.1 of dark outline on either side, so both paths must stay equal.
    rags: ({ main, second, skin, sway }) =>
        solid(
            path`M-20 -2C-24 8 ${-27 - sway} 18 ${-27 - sway} 24L-18 18L-13 27L-4 18L3 26L10 18L18 25L${26 - sway * 0.5} 19C25 8 22 2 20 -2Z`,
            main,
            "side",
        ) +
        solid(CHEST, main) +
        patch("M-2 -42L15 -41L7 -26Z", skin) +
        stroke("M-4 -42L7 -25L17 -41", lineOf(main), 1.9) +
        solid("M-14 -18L-5 -20L-4 -11L-13 -10Z", second, "flat", 1.4) +
        stroke("M-15 -16l3 0M-6 -12l4 0M-10 -21l0 3", lineOf(second), 1.3) +
        sash(second) +
        stroke(path`M12 2l${2 - sway * 0.4} 11M9 3l-3 10`, lineOf(second), 4.6) +
        stroke(path`M12 2l${2 - sway * 0.4} 11M9 3l-3 10`, second, 2.4),
    // Ignores sway, so the hem keeps its shape in motion. The buttons start at y -16, just below
    // the collar's point at -22, and the last one at 2 still lies on the chest.
    pyjamas: ({ main, second }) =>
        solid("M-20 -2C-24 6 -25 12 -25 17L-10 19L0 16L12 19L25 16C24 8 22 2 20 -2Z", main, "side") +
        solid(CHEST, main) +
        stroke("M-14 -39C-17 -26 -17 -10 -15 3M-4 -41V4M15 -39C18 -26 17 -10 16 3", second, 2.6, 0.9) +
        solid("M-6 -42L6 -28L17 -41L21 -36L8 -22L-12 -38Z", second, "under", 1.6) +
        [-16, -7, 2].map(y => patch(oval(7, y, 2), second)).join(""),
};

/**
 * Three rows of six arcs, each 6.7 wide: the first runs from x -20 to 20.2. Each lower row starts
 * 0.6 further back, so the scales don't line up exactly. Declared after OUTFITS, which works
 * because lamellar reads it only when called.
 */
const SCALES = [-29, -21, -13].map((y, i) => path`M${-20 - i * 0.6} ${y}` + "q3.4 5 6.7 0".repeat(6));
