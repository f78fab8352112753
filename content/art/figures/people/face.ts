/*
 * Assembles the features of a face into one SVG string from a fixed look and a passing expression.
 * The expression wins over the look: it can replace the mouth and the ordinary eyes, while brows,
 * nose and markings stay. Pieces are joined from back to front, so the brows lie over the eyes or
 * the eye patch. The near eye is on the left and the far one on the right, which is why paired
 * shapes are mirrored around the nose and differ in size.
 */
import { shade } from "../draw/colour";
import { INK, inked, oval, patch, path, stroke } from "../draw/svg";
import { HAIR, type PersonLook, skinOf } from "./look";

/** What the face does at a moment of a clip; each is on above one half. */
export interface Expression {
    /** Eyes pressed shut in pain. */
    shut: number;
    /**
     * Opens the mouth and wins over happy there. With both on, the mouth is open and the eyes are
     * still arched.
     */
    shout: number;
    /**
     * Gives the grin and arched eyes; shut wins over it for the eyes.
     */
    happy: number;
}

const LIP = "#7a2a2a";

/**
 * The record type demands a shape for each mouth a look can name. Two of them, open and grin, also
 * serve the expressions.
 */
const MOUTHS: Record<NonNullable<PersonLook["mouth"]>, string> = {
    smile: stroke("M10 22.5q6 4 11.5 -.6", LIP, 2.2),
    small: patch("M13 22q3 -1.6 6 0q-3 4.4 -6 0Z", "#c8434a"),
    stern: stroke("M9.5 24q6.5 -2.6 12 0", LIP, 2.3),
    grin:
        inked("M7 20.5q9 2.6 17 -1q-1 10.5 -8.5 10.5q-7 -.5 -8.5 -9.5Z", "#8c2b2b") +
        patch("M8.6 21.6q7 2 14 -.6l-.7 3q-6 1.8 -12.4 .4Z", "#fff"),
    open: inked("M8 20q7.5 -4.5 15 -.5q1 11.5 -7 11.5q-8 -.5 -8 -11Z", "#8c2b2b") + patch("M11 27.5q5 -3.5 9.6 0q-4 4 -9.6 0Z", "#e8726c"),
    o: patch(oval(16, 23, 3.4, 4), LIP),
    fang: inked("M5 20q11 4 21 -1q-2 10 -10 10q-9 0 -11 -9Z", "#5c1d28") + patch("M7.5 21l4.6 1l-1.6 6ZM20 22l4.2 -1.6l-1.4 6.4Z", "#fff"),
};

/** The features sit to the right of the skull's centre: everybody looks ahead in three-quarter view. */
export function face(look: PersonLook, expression: Expression): string {
    const soft = look.eye === "lady" || look.eye === "round";
    // An explicit 0 survives the ?? and switches the blush off. The filter at the end then drops
    // that 0, which join would otherwise print into the markup.
    const blush = look.blush ?? (soft ? 0.55 : 0.25);
    const height = soft ? 11 : 9.4;
    const mouth = expression.shout > 0.5 ? "open" : expression.happy > 0.5 ? "grin" : (look.mouth ?? "smile");
    return [
        blush && patch(oval(-7, 16, 7, 4.2), "#f0604c", blush) + patch(oval(32, 16, 4.4, 4), "#f0604c", blush),
        look.paint && patch("M-16 8L-2 12L-14 16ZM36 8L28 12L36 15Z", look.paint),
        eye(look, expression, 3, 7, height, false),
        look.patch ? EYE_PATCH : eye(look, expression, 26, 5.6, height, true),
        brows(look, soft),
        stroke("M19.5 12.5q3.2 2 .4 3.4", shade(skinOf(look), 2), 1.9),
        MOUTHS[mouth],
        look.scar && stroke("M-6 -2L-1 18M-6 6l5 -1M-4 12l5 -1", "#b04a3c", 2),
    ]
        .filter(Boolean)
        .join("");
}

const EYE_PATCH = patch("M17 -3C22 -8 33 -7 35 -2C35 8 31 13 26 13C20 12 17 6 17 -3Z", "#33222c") + stroke("M-30 -14L40 0", "#33222c", 2.6);

/** One eye at height 4, with its half width and half height; the far one is a little narrower. */
function eye(look: PersonLook, { shut, happy }: Expression, x: number, w: number, height: number, far: boolean): string {
    const y = 4;
    const iris = look.iris ?? "#5a3420";
    // Two strokes that meet in a point on the right. This test comes first, so pain hides every
    // eye style.
    if (shut > 0.5) return stroke(path`M${x - w - 1} ${y - 3}l${w * 1.5} 4l${-w * 1.4} 5`, INK, 2.8);
    // The control point is 1.25 heights up, but such a curve rises only half as far: about 5.9
    // units for a height of 9.4.
    if (happy > 0.5) return stroke(path`M${x - w - 1} ${y + 3}q${w + 1} ${-height * 1.25} ${2 * w + 2} 0`, INK, 3);
    if (look.eye === "dot") return patch(oval(x, y, w * 0.62, height * 0.64), INK) + patch(oval(x + 1, y - height * 0.25, 1.6), "#fff");
    if (look.eye === "glow") return glowingEye(x, y, w, height, iris, far);

    const h = height * (look.eye === "old" || look.eye === "calm" ? 0.74 : look.eye === "fierce" ? 0.86 : 1);
    // The sign flips for the far eye, so on both eyes the outer corner goes up and the inner one
    // down towards the nose. For a fierce near eye the corners end up at about y -2.8 and 3.2.
    const slant =
        (look.eye === "fierce" ? 3.2 : look.eye === "lady" || look.eye === "round" || look.eye === "calm" || look.eye === "old" ? 0 : 1.3) *
        (far ? -1 : 1);
    const [left, right, top, bottom] = [x - w, x + w, y - h, y + h];
    // The dark disc takes most of the eye. The iris colour is only a crescent in its lower half,
    // so it has to be painted after the disc.
    const pupil = w * 0.74;
    const white = path`M${left} ${top + h * 0.55 - slant}Q${x} ${top - h * 0.18} ${right} ${top + h * 0.5 + slant}Q${right + 0.5} ${bottom} ${x} ${bottom}Q${left - 0.5} ${bottom} ${left} ${top + h * 0.55 - slant}Z`;
    const glint = path`M${x + 1 - pupil * 0.8} ${y + h * 0.25}Q${x + 1} ${y + h * 1.5} ${x + 1 + pupil * 0.8} ${y + h * 0.25}Q${x + 1} ${y + h * 0.5} ${x + 1 - pupil * 0.8} ${y + h * 0.25}Z`;
    // Follows the upper edge of the white and reaches about one unit past each corner, to cover
    // the seam.
    const lid = path`M${left - 1.2} ${top + h * 0.62 - slant}Q${x} ${top - h * 0.3} ${right + 1} ${top + h * 0.5 + slant}`;
    // Lashes sit at the outer corner, which is the left one on the near eye and the right one on
    // the far eye. Only the lady style paints them.
    const lashes = far
        ? path`M${right} ${top + h * 0.4}l4 -3.5`
        : path`M${left} ${top + h * 0.6}l-5 -3.5M${left} ${top + h * 0.85}l-4.5 -.5`;
    return (
        patch(white, "#fff") +
        patch(oval(x + 1, y + h * 0.1, pupil, h * 0.84), INK) +
        patch(glint, iris) +
        patch(oval(x + 2.4, y - h * 0.3, w * 0.3, w * 0.36), "#fff") +
        patch(oval(x - 1, y + h * 0.5, w * 0.15), "#fff", 0.8) +
        stroke(lid, INK, look.eye === "lady" ? 3.6 : 3.1) +
        (look.eye === "lady" ? stroke(lashes, INK, 2.2) : "") +
        (look.eye === "old" ? stroke(path`M${left} ${bottom + 3}q${w} 2.5 ${2 * w} 0`, shade("#d89a70"), 1.4, 0.8) : "")
    );
}

/**
 * Has no white, pupil or ink, only a faint halo, the glowing shape and a bright core. The top edge
 * falls towards the nose on both eyes, less steeply on the far one.
 */
const glowingEye = (x: number, y: number, w: number, h: number, iris: string, far: boolean): string =>
    patch(oval(x, y, w + 2.5, h * 0.8 + 2), iris, 0.35) +
    patch(
        path`M${x - w - 1} ${y - h * 0.55}L${x + w + 1} ${y - h * (far ? 0.75 : 0.05)}Q${x + w} ${y + h * 0.7} ${x} ${y + h * 0.7}Q${x - w - 1} ${y + h * 0.5} ${x - w - 1} ${y - h * 0.55}Z`,
        iris,
    ) +
    patch(oval(x + 1, y + h * 0.08, w * 0.38, h * 0.3), "#fffbe0");

/** Tapered, and slanted towards the nose: they carry the character more than anything else. */
function brows(look: PersonLook, soft: boolean): string {
    // Added at the inner end and subtracted at the outer one. The default of 4 gives 2.4, so
    // ordinary brows run from y -11.9 outside to -7.1 at the nose; a negative value raises the
    // inner ends instead. The width applies at the inner end, and the outer end is a point.
    const slant = (look.brow ?? 4) * 0.6;
    const width = look.browWidth ?? (soft ? 2.2 : 4.6);
    const y = soft ? -12 : -9.5;
    const colour = browColour(look, soft);
    return (
        patch(
            path`M-8 ${y - slant}Q2 ${y - slant - 3.5} 13 ${y + slant}L12 ${y + slant + width}Q2 ${y - slant * 0.5 + width * 0.7} -8 ${y - slant}Z`,
            colour,
        ) +
        patch(
            path`M35 ${y - slant}Q28 ${y - slant - 3} 20 ${y + slant}L20.5 ${y + slant + width}Q28 ${y - slant * 0.5 + width * 0.7} 35 ${y - slant}Z`,
            colour,
        )
    );
}

function browColour({ hair, hairColour = HAIR, beardColour, eye }: PersonLook, soft: boolean): string {
    if (beardColour && eye === "old") return beardColour;
    if (soft) return shade(hairColour);
    // The hair colour has a default, so a bald head needs its own test to get dark brows. A beard
    // colour goes before both.
    return beardColour ?? (hair === "bald" ? "#3a2622" : hairColour);
}
