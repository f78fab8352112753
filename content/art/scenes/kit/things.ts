/*
 * Draws the props of a scene, from rocks, tents and stalls to a junk, a cave and a bridge, as SVG
 * strings that pen's put can place by their foot point. Larger props are built from smaller ones:
 * tent carries a banner, torch and campfire hold fire, cave is flanked by torches, and cart is
 * loaded with haystack or sacks, so a change to a small prop shows up in its users. Within a prop
 * the shadow comes first and the details last, since later strings cover earlier ones. Poles and
 * beams are mostly stroked twice, wide in CONTOUR and then narrower in wood, to give them an
 * outline.
 */
import { BRONZE } from "../../palette";
import { sign } from "../../signs";
import { circle, ellipse, gradient, group, line, numbers, path, rect, type Stops } from "../../svg";
import { CONTOUR, d, down, edged, glow, pick, put, round, shadow, times } from "./pen";

/**
 * Each cloth runs from light through its own colour at 0.6 to dark. Using satisfies checks the
 * values as Stops but keeps the exact keys, which the Cloth type is built from.
 */
export const CLOTH = {
    red: ["#ff9a6a", "#dc3c24@.6", "#9c2014"],
    blue: ["#9ad8ff", "#3a8ad0@.6", "#1f5c98"],
    green: ["#c2f090", "#58a83a@.6", "#2f7424"],
    gold: ["#ffeaa0", "#eaa42c@.6", "#b06c14"],
    purple: ["#e2b8ff", "#8a4ac8@.6", "#5a2a90"],
    teal: ["#b0f4e4", "#2fa594@.6", "#166a60"],
    white: ["#ffffff", "#e8dcc8@.6", "#b8a488"],
    black: ["#8a7c94", "#4a4058@.6", "#2a2236"],
} satisfies Record<string, Stops>;
/**
 * Follows the keys of CLOTH, so a new colour there is accepted by tent, banner, pennon, stall and
 * junk without further edits.
 */
export type Cloth = keyof typeof CLOTH;

/**
 * The kind wraps around three shapes, so 4 gives the same rock as 1. It must be a whole number
 * from 0 up, because the remainder is used as an index.
 */
export const rock = (stone: Stops, kind = 0): string => {
    // Each outline is paired with the ridge lines that start from its corners, as at -6 -24 in the
    // first. Move such a corner in both strings.
    const [outline, edges] = [
        ["M-22 0Q-24 -12 -12 -16L-6 -24L6 -22L12 -13Q24 -10 22 0Q0 5 -22 0Z", "M-6 -24L-2 -12L-12 -4M-2 -12L10 -10"],
        ["M-26 0Q-26 -14 -15 -22L-4 -40L8 -36L14 -20Q27 -14 25 0Q0 6 -26 0Z", "M-4 -40L0 -22L-14 -8M0 -22L14 -18M0 -22L6 -4"],
        ["M-32 0Q-30 -10 -18 -12Q-6 -20 8 -14Q26 -14 31 0Q0 6 -32 0Z", "M-18 -12L-8 -5M8 -14L6 -6L18 -3"],
    ][kind % 3];
    // The outline is painted again on top as a half-transparent glaze without a stroke, which
    // shades the stone and its ridges together, whatever colours were passed in.
    return (
        shadow(30, 7) +
        path(outline, gradient(stone), edged(2.4)) +
        line(edges, "#4a3e40", 1.6, { opacity: 0.5 }) +
        path(outline, gradient(["#ffffff/.5", "#ffffff/0@.5", "#2a1430/.3"], "fall"))
    );
};

/** A banner on a pole. */
export const banner = (high: number, cloth: Cloth, letter = ""): string =>
    line(d`M0 2V${-high}`, CONTOUR, 6) +
    line(d`M0 1V${-high}`, "#b07a3e", 3) +
    circle(0, -high - 2, 4, gradient(["#fff0a0", "#d8901e"]), edged(1.6)) +
    path(
        d`M2 ${-high + 5}Q16 ${-high} 26 ${-high + 6}T46 ${-high + 4}L39 ${-high + 17}L46 ${-high + 30}Q36 ${-high + 27} 26 ${-high + 31}T2 ${-high + 31}Z`,
        gradient(CLOTH[cloth]),
        edged(2.2),
    ) +
    line(d`M5 ${-high + 9}Q17 ${-high + 4} 26 ${-high + 10}T40 ${-high + 9}`, "#fff", 2, { opacity: 0.5 }) +
    (letter ? path(letter, "#fff3cc", { transform: d`translate(21 ${-high + 25})` }) : "");

/** A long flag that hangs from a crossbar. */
export const pennon = (high: number, cloth: Cloth): string =>
    line(d`M0 2V${-high}M-3 ${-high + 4}H19`, CONTOUR, 5.4) +
    line(d`M0 1V${-high}M-2 ${-high + 4}H18`, "#b07a3e", 2.6) +
    path(d`M4 ${-high + 6}H18V${-high * 0.42}L11 ${-high * 0.36}L4 ${-high * 0.42}Z`, gradient(CLOTH[cloth]), edged(2)) +
    circle(11, -high * 0.72, 3.6, "#fff3cc", { opacity: 0.9 });

/** A striped tent on boards, with a sign over its door. */
export function tent(cloth: Cloth, emblem?: string, flag = true): string {
    // One paint for the stripes, the door flap and the roof, so the tent stays in a single cloth.
    const stuff = gradient(CLOTH[cloth]);
    // The stripes narrow and lean inwards towards the top, as the walls do. For x = 32 the foot
    // spans 27 to 37 and the top about 23.5 to 31.5.
    const stripes = [-32, -17, 17, 32].map(x => path(d`M${x * 0.86 - 4} -38L${x - 5} -6H${x + 5}L${x * 0.86 + 4} -38Z`, stuff));
    // The walls are built from the back: boards, canvas, stripes, the shaded right side, then the
    // door with its flap. The roof comes after them because its scalloped hem must hang over the
    // top of the walls at -38. The emblem is stacked on discs of shrinking radius, 11.5, 10 and
    // 7.8, which form its rim. The flag is a banner 62 high at scale 0.7, so it stands about 43
    // tall, in the same cloth.
    return (
        shadow(56, 12) +
        path("M-46 -2L-38 -9H38L46 -2L44 6H-44Z", gradient(["#dca05e", "#8a5226"]), edged()) +
        line("M-42 2H42", CONTOUR, 1.3, { opacity: 0.6 }) +
        path("M-38 -6Q-37 -30 -31 -38H31Q37 -30 38 -6Z", gradient(["#fff6de", "#e2c08c"]), edged()) +
        stripes.join("") +
        path("M14 -6L20 -38H31Q37 -30 38 -6Z", "#2a1430", { opacity: 0.16 }) +
        path("M-11 -6Q-12 -26 0 -32Q12 -26 11 -6Z", gradient(["#2a0f08", "#7a3c1c"]), edged()) +
        path("M-11 -6Q-12 -26 0 -32Q-3 -20 -6 -6Z", stuff, edged(1.6)) +
        path(
            "M-42 -33Q-20 -46 -3 -72H3Q20 -46 42 -33Q40 -27 34 -31Q30 -24 24 -31Q18 -24 12 -31Q6 -24 0 -31Q-6 -24 -12 -31Q-18 -24 -24 -31Q-30 -24 -34 -31Q-40 -27 -42 -33Z",
            stuff,
            edged(),
        ) +
        line("M-2 -70Q-14 -46 -30 -35M2 -70Q14 -46 30 -35M0 -70V-33", CONTOUR, 1.5, { opacity: 0.45 }) +
        line("M-6 -62Q-18 -45 -32 -37", "#fff", 3.4, { opacity: 0.45 }) +
        circle(0, -74, 4.4, gradient(["#fff0a0", "#d8901e"]), edged(2)) +
        (emblem
            ? circle(0, -46, 11.5, CONTOUR) +
              circle(0, -46, 10, gradient(BRONZE)) +
              circle(0, -46, 7.8, gradient(["#fff6dc", "#ecc98c"])) +
              sign(emblem, -7, -53.5, 14)
            : "") +
        (flag ? put(34, -4, banner(62, cloth), 0.7) : "")
    );
}

/**
 * The glow lies behind both flames and is scaled with them, since put wraps the whole drawing. At
 * 0.62, as torch uses it, the glow radius of 46 becomes about 28.5. The foot stays at 0 0, so
 * callers can set the fire on a bowl or on logs.
 */
export const fire = (scale = 1): string =>
    put(
        0,
        0,
        glow(0, -16, 46, "#ffb03a", 0.62) +
            path(
                "M-13 0Q-18 -14 -8 -24Q-8 -16 -3 -15Q-6 -30 5 -40Q5 -28 11 -23Q17 -14 13 0Q0 6 -13 0Z",
                gradient(["#ff5a1e", "#ff9a1e"]),
                edged(2),
            ) +
            path("M-7 0Q-10 -10 -3 -16Q-2 -10 2 -10Q1 -18 5 -23Q6 -15 8 -11Q10 -5 7 0Q0 3 -7 0Z", gradient(["#ffc83a", "#fff6b0"])),
        scale,
    );

/** A fire basket on a post. */
export const torch = (high = 44): string =>
    shadow(13, 4) +
    line(d`M0 0V${-high}`, CONTOUR, 7) +
    line(d`M0 -1V${-high}`, "#8a5228", 3.6) +
    path(d`M-9 ${-high - 2}H9L6 ${-high + 8}H-6Z`, gradient(BRONZE), edged(2)) +
    put(0, -high - 2, fire(0.62));

/**
 * The logs share one path string for contour and wood, and the two must stay equal for the outline
 * to fit. The fire is set 4 higher and painted last, so it rises from where the logs cross.
 */
export const campfire = (): string =>
    shadow(26, 7) +
    line("M-17 0L14 -7M17 0L-14 -7M-18 -3H18", CONTOUR, 8) +
    line("M-17 0L14 -7M17 0L-14 -7M-18 -3H18", "#9a6034", 4.4) +
    put(0, -4, fire(0.95));

/** Smoke that leans with the wind. */
export const smoke = (high: number, lean: number, colour = "#6a4a48", opacity = 0.5): string =>
    group(
        times(high / 13, i => {
            // The share of the height reached, from 0 at the bottom to just short of the top. With
            // high at 130 there are ten puffs and the last has t = 0.9. A height below 6.5 rounds
            // to no puffs at all, so high = 0 never reaches this division.
            const t = (i * 13) / high;
            // Squaring t keeps the foot of the column in place and bends it more and more towards
            // the top, while the sine adds a sway of up to 8. At t = 0.9 and high 130 the puff
            // lies at y -117, is 28 in radius and has taken 0.81 of the lean.
            return circle(
                Math.round(Math.sin(i * 0.9) * 8 + t * t * lean),
                Math.round(-i * 13),
                Math.round(8 + t * high * 0.17),
                gradient([`${colour}/.9`, `${colour}/.5@.6`, `${colour}/0`], "round"),
            );
        }).join(""),
        "",
        { opacity },
    );

/**
 * Shared by the stall's counter and the cart's body.
 */
const PLANK = ["#d8995c", "#96602e"];

/** A stall under a striped awning. */
export function stall(goods: string[], cloth: Cloth = "red"): string {
    // Eight strips, each 11 wide at the top and 13 at the bottom, so the awning spreads from 88 to
    // 104. The right edge of a strip falls on the left edge of the next: strip 0 ends at -33 and
    // -39, where strip 1 begins. Changing one factor without its partner would open gaps. Even
    // strips take the cloth, odd ones stay cream.
    const awning = times(8, i =>
        path(
            d`M${-44 + i * 11} -62L${-52 + i * 13} -38Q${-45.5 + i * 13} -30 ${-39 + i * 13} -38L${-33 + i * 11} -62Z`,
            i % 2 ? gradient(["#fffaf0", "#ecd8b4"]) : gradient(CLOTH[cloth]),
            edged(1.8),
        ),
    );
    // Only the first four goods are shown, since at 20.5 apart and 20 in size they just fill the
    // space between the posts, from -41 to 40.5. Fewer goods leave the right side empty. They are
    // painted after the counter, to stand in front of its edge, and before the awning, whose hem
    // hangs over them.
    return (
        shadow(62, 11) +
        rect(-46, -52, 5, 54, 1, "#a8683a", edged()) +
        rect(41, -52, 5, 54, 1, "#8a5228", edged()) +
        rect(-44, -40, 88, 22, 0, gradient(["#4a2210", "#8a4a24"])) +
        rect(-48, -20, 96, 22, 3, gradient(PLANK), edged()) +
        line("M-44 -9H44M-20 -19V1M14 -19V1", CONTOUR, 1.3, { opacity: 0.45 }) +
        rect(-48, -20, 96, 4, 2, "#fff", { opacity: 0.3 }) +
        goods
            .slice(0, 4)
            .map((name, i) => sign(name, -41 + i * 20.5, -38, 20))
            .join("") +
        awning.join("") +
        rect(-48, -66, 96, 6, 3, gradient(BRONZE), edged(1.8))
    );
}

export const noticeBoard = (): string => {
    // Each note is its upper left corner, width, height and tilt in degrees. The contents are
    // drawn from 0 0 and then moved, so a note turns about its own corner and not about the
    // board's foot. The text bars are 8 narrower than the paper: 14 for the first note of 22. The
    // list of portrait colours is read by the same index and needs one entry per note.
    const notes = [
        [-36, -50, 22, 29, -3],
        [-10, -49, 21, 31, 2],
        [15, -50, 22, 27, 4],
    ].map(([x, y, w, h, angle], i) =>
        group(
            rect(0, 0, w, h, 1, gradient(["#fffbe8", "#f2dca6"]), edged(1.5)) +
                circle(w / 2, 10, 6, ["#e8a070", "#8ab0d8", "#d88a8a"][i]) +
                circle(w / 2, 9, 2.4, "#5a2a1a") +
                rect(4, 18, w - 8, 2, 1, "#a8805a") +
                rect(4, 22, w - 8, 2, 1, "#a8805a") +
                circle(w / 2, 0, 2, "#e8301c"),
            `translate(${x} ${y}) rotate(${angle})`,
        ),
    );
    // The notes go on after the planks and before the roof, whose eaves reach down to -49 and so
    // cover their upper edges and pins.
    return (
        shadow(52, 9) +
        rect(-38, -58, 7, 60, 2, round("#d89a5e", "#a8683a", "#5e3416"), edged()) +
        rect(31, -58, 7, 60, 2, round("#d89a5e", "#a8683a", "#5e3416"), edged()) +
        rect(-44, -56, 88, 42, 3, gradient(["#c8844a", "#8a5226"]), edged()) +
        line("M-42 -42H42M-42 -28H42", CONTOUR, 1.2, { opacity: 0.5 }) +
        notes.join("") +
        path("M-54 -54Q-30 -60 -22 -74H22Q30 -60 54 -54L50 -49H-50Z", gradient(["#2c6a5a", "#54b89a@.5", "#2a7a66"]), edged()) +
        line("M-14 -72L-24 -52M0 -73V-51M14 -72L24 -52", CONTOUR, 1.4, { opacity: 0.5 }) +
        rect(-26, -77, 52, 6, 3, gradient(BRONZE), edged(1.8))
    );
};

/**
 * The colour is put in the middle of a gradient by round, which appends its own position, so pass
 * a plain colour without an @ part. The lid is painted over the open neck at -23, and the pale
 * label comes last so that the glaze does not cover it.
 */
export const jar = (colour = "#c8683a"): string =>
    shadow(12, 3.4) +
    path("M-10 -2Q-14 -14 -6 -20V-23H6V-20Q14 -14 10 -2Q0 3 -10 -2Z", round("#ffd0a0", colour, "#5a2414"), edged(2)) +
    rect(-8, -26, 16, 5, 2, "#e83a24", edged(1.6)) +
    rect(-5, -14, 10, 8, 1, "#ffefc8", { opacity: 0.9 });

/**
 * The brace and the middle batten are drawn before the pale strip along the top, so the light also
 * falls on the upper end of the brace.
 */
export const crate = (): string =>
    shadow(18, 5) +
    rect(-14, -22, 28, 23, 2, gradient(["#e0a868", "#a0682e"]), edged(2.2)) +
    line("M-13 -21L13 0M-13 -11H13", "#6a3c18", 2.4) +
    rect(-14, -22, 28, 4, 1.5, "#fff", { opacity: 0.25 });

/**
 * The cord at -18 sits where the outline pinches in to 5 on either side; move both together.
 */
export const sack = (): string =>
    shadow(16, 4) +
    path("M-13 0Q-17 -14 -5 -18L-7 -24Q0 -21 7 -24L5 -18Q17 -14 13 0Q0 4 -13 0Z", round("#fff0cc", "#dcb880", "#94703e"), edged(2)) +
    line("M-6 -18H6", "#8a4a22", 2.6);

/**
 * Also serves as the hay load of cart, so its size and foot point matter there too.
 */
export const haystack = (): string =>
    shadow(34, 8) +
    path("M-30 0Q-32 -22 -12 -36Q0 -44 12 -36Q32 -22 30 0Q0 7 -30 0Z", round("#fff0a4", "#e8bc4c", "#a87620"), edged(2.4)) +
    line("M-20 -6q4 -14 10 -22M-4 0q0 -18 2 -32M14 -4q0 -16 -6 -26M22 -8q-2 -8 -6 -14M-26 -4q2 -8 4 -12", "#94661a", 1.7, { opacity: 0.7 });

/**
 * The load is painted first with its foot at -20, so that the body, whose upper edge is at -24,
 * hides where it rests. Grain means three sacks below and two at 0.9 scale set 12 higher in the
 * gaps between them; "none" leaves the body empty. The wheels come last and, with a radius of 12
 * around y -8, reach 4 below the foot line.
 */
export const cart = (load: "hay" | "grain" | "none" = "grain"): string =>
    shadow(50, 9) +
    (load === "hay"
        ? put(0, -20, haystack(), 0.9)
        : load === "grain"
          ? [-18, 0, 18].map(x => put(x, -20, sack())).join("") + put(-9, -32, sack(), 0.9) + put(9, -32, sack(), 0.9)
          : "") +
    path("M-38 -24H38L34 -8H-34Z", gradient(PLANK), edged(2.4)) +
    line("M-36 -16H36M38 -20L62 -4", CONTOUR, 5) +
    line("M38 -20L62 -4", "#b07a3e", 2.4) +
    [-20, 20]
        .map(
            x =>
                circle(x, -8, 12, gradient(["#c8824a", "#6a3a18"], "round"), edged(2.6)) +
                circle(x, -8, 7, "#e8c490", { opacity: 0.5 }) +
                line(`M${x - 11} -8h22M${x} -19v22M${x - 8} -16l16 16M${x + 8} -16l-16 16`, CONTOUR, 1.8) +
                circle(x, -8, 3, "#ffd45a", edged(1.4)),
        )
        .join("");

/** Weapons leaning on a rack. */
export const rack = (): string =>
    shadow(30, 6) +
    line("M-24 0V-30M24 0V-30M-28 -26H28M-26 -10H26", CONTOUR, 6.4) +
    line("M-24 0V-30M24 0V-30M-28 -26H28M-26 -10H26", "#b07a3e", 3.2) +
    [-15, -5, 5, 15]
        .map(
            x =>
                line(`M${x} 0L${x + 3} -48`, CONTOUR, 4.6) +
                line(`M${x} 0L${x + 3} -46`, "#d8b07a", 2) +
                path(`M${x} -46L${x + 4} -62L${x + 7} -46Z`, gradient(["#ffffff", "#93a7ba"]), edged(1.6)),
        )
        .join("");

/** A painted drum on its stand. */
export const drum = (): string =>
    shadow(24, 6) +
    line("M-16 0L12 -22M16 0L-12 -22", CONTOUR, 6) +
    line("M-16 0L12 -22M16 0L-12 -22", "#a8683a", 3) +
    ellipse(0, -30, 21, 20, gradient(["#ff8a5a", "#b8241a"]), edged(2.6)) +
    ellipse(0, -30, 15, 14.5, gradient(["#fff8e4", "#ecd0a0"]), edged(1.6)) +
    circle(0, -30, 5, "#e8a42c");

/** A stele with a line of writing under its cap. */
export const tombstone = (): string =>
    shadow(17, 4.4) +
    path("M-10 -4V-30H10V-4Z", round("#dce6e6", "#9aaab0", "#546470"), edged(2.2)) +
    path("M-14 -29Q-12 -34 -7 -35Q-4 -39 0 -39Q4 -39 7 -35Q12 -34 14 -29Z", round("#eef4f4", "#a8b8be", "#5e6e7a"), edged(2.2)) +
    line("M0 -26V-23M-2.5 -19.5H2.5M0 -16.5V-13.5M-2.5 -10H2.5", "#4a5a66", 2, { opacity: 0.8 }) +
    path("M-15 1L-13 -5H13L15 1Z", round("#c8d4d6", "#84949a", "#485660"), edged(2.2));

/** A war junk with one ribbed sail. */
export const junk = (cloth: Cloth = "red"): string =>
    path("M-58 -14Q-44 2 0 2Q46 2 62 -20L50 -17Q20 -10 -40 -12L-52 -24Z", gradient(["#b8743c", "#5e3014"]), edged(2.8)) +
    line("M-46 -7Q0 0 50 -11", "#ffcf7a", 2.2, { opacity: 0.7 }) +
    line("M2 -12V-92", CONTOUR, 6.4) +
    line("M2 -12V-90", "#b07a3e", 3) +
    path("M-34 -22Q-40 -54 -26 -84L30 -76Q40 -48 32 -20Z", gradient(CLOTH[cloth]), edged(2.6)) +
    line("M-36 -38L35 -35M-36 -54L36 -50M-31 -70L34 -64", CONTOUR, 2.2, { opacity: 0.6 }) +
    line("M-28 -30Q-33 -56 -22 -78", "#fff", 3.4, { opacity: 0.4 }) +
    rect(-50, -30, 22, 14, 1, gradient(["#f0d8a8", "#b0803e"]), edged(2)) +
    path("M-56 -28Q-40 -44 -24 -29Z", gradient(["#8a2a1c", "#d4563a"]), edged(2));

/** The mouth of a cave, glowing from within. */
export const cave = (light: Stops = ["#2a0c50", "#8a35e0@.7", "#f0a8ff"], stone: Stops = ["#c4b2cc", "#7a6888@.55", "#4c3e5c"]): string =>
    shadow(74, 13) +
    path("M-62 2Q-70 -24 -52 -36Q-50 -66 -24 -70Q-10 -92 14 -82Q40 -84 46 -56Q66 -44 62 -20Q68 -6 60 2Z", gradient(stone), edged(2.8)) +
    line("M-52 -36L-38 -26M-24 -70L-18 -56L-30 -46M14 -82L22 -66L40 -60M46 -56L54 -34", "#3a2c48", 2, { opacity: 0.7 }) +
    line("M-40 -50Q-36 -60 -24 -62M0 -78Q8 -80 16 -76", "#fff", 3, { opacity: 0.5 }) +
    glow(0, -22, 48, light[1].slice(0, 7), 0.7) +
    path("M-26 2V-22Q-26 -48 0 -50Q26 -48 26 -22V2Z", gradient(["#f6eefa", "#a08cac"]), edged()) +
    path("M-18 2V-20Q-18 -40 0 -41Q18 -40 18 -20V2Z", gradient(light), edged()) +
    put(-40, 2, torch(22)) +
    put(40, 2, torch(22));

/** A stone lamp that lights a path. */
export const stoneLamp = (light = "#ffd06a"): string =>
    shadow(15, 4) +
    glow(0, -32, 30, light, 0.6) +
    path("M-10 0H10L6 -6V-20H-6V-6Z", round("#e8ece4", "#a8b0ac", "#646c72"), edged(2)) +
    rect(-11, -24, 22, 5, 2, "#c8d0ca", edged(1.8)) +
    rect(-8, -38, 16, 14, 2, light, edged(2)) +
    path("M-17 -37Q-6 -42 0 -52Q6 -42 17 -37Z", gradient(["#c4ccc8", "#747c82"]), edged(2));

/** Yellow slips of paper on a string between two poles. */
export const charms = (w: number, seed = 1): string => {
    // Used only for the tilt, one draw per slip, so the seed changes how the slips hang but not
    // where.
    const random = numbers(seed);
    // The left pole stands at 0 and the right one at w, so the drawing is not centred on its foot
    // point as most props here are. The string is painted before the slips, which hang over it.
    return (
        line(d`M0 2V-66M${w} 2V-66`, CONTOUR, 6) +
        line(d`M0 1V-65M${w} 1V-65`, "#b07a3e", 3) +
        line(d`M0 -62Q${w / 2} -44 ${w} -62`, "#7a2a14", 2) +
        times(w / 15 - 1, i => {
            // Divides the string into steps of about 15 and leaves out both ends, where the poles
            // are. For w = 90 there are five slips at x 15 to 75. The height follows the curve of
            // the string, which sags by 36 * t * (1 - t), with 1.02 to hang a touch lower: at t =
            // 0.5 the slip is at -52.8 and the string at -53. A w below 22.5 gives no slips.
            const t = (i + 1) / (w / 15);
            const y = -62 + 18 * 2 * t * (1 - t) * 1.02;
            return group(
                rect(-4.5, 0, 9, 22, 1, gradient(["#fff08a", "#f0bc34"]), edged(1.3)) +
                    line("M-2 4H2M0 3V15M-2 9H2M-2 18L2 15", "#d8301c", 1.4),
                d`translate(${t * w} ${y}) rotate(${(random() - 0.5) * 24})`,
            );
        }).join("")
    );
};

/** A bridge that arches over water, seen from the side. */
export const bridge = (w: number, high: number, colour = "#d8452c"): string =>
    path(
        d`M${-w / 2} 6Q0 ${-high * 2} ${w / 2} 6L${w / 2 - w * 0.1} 10Q0 ${-high * 1.3} ${-w / 2 + w * 0.1} 10Z`,
        down("#fff4de", "#b8a484"),
        edged(2.4),
    ) +
    line(
        times(9, i => {
            // Nine posts, both ends included, follow the arch of the deck through t * (1 - t),
            // which is 0 at the ends and 0.25 in the middle. With high = 40 the middle post starts
            // at -35, slightly inside the deck whose top is at -37, and reaches -49, where the
            // handrail passes.
            const t = i / 8;
            return d`M${-w / 2 + w * t} ${6 - high * 4.1 * t * (1 - t)}v-14`;
        }).join(""),
        CONTOUR,
        5,
    ) +
    line(
        times(9, i => {
            // Must use the same positions as the contour pass above. Being 13 long instead of 14
            // and 2.6 wide instead of 5, the coloured post leaves a dark edge at its sides and
            // top.
            const t = i / 8;
            return d`M${-w / 2 + w * t} ${6 - high * 4.1 * t * (1 - t)}v-13`;
        }).join(""),
        colour,
        2.6,
    ) +
    line(d`M${-w / 2} -6Q0 ${-high * 2 - 12} ${w / 2} -6`, CONTOUR, 5.4) +
    line(d`M${-w / 2} -6Q0 ${-high * 2 - 12} ${w / 2} -6`, colour, 3);

/** Papers, jars and forms on their boards. */
export function shelf(seed: number): string {
    // Three boards, 22 apart, with their upper edges at -64, -42 and -20.
    const boards = [0, 1, 2].map(i => rect(-44, -64 + i * 22, 88, 5, 1, gradient(["#c8844a", "#7a4420"]), edged(1.8)));
    // Nothing is random here: the seed only shifts the colours and the choice of shapes, so a seed
    // always gives the same shelf.
    const load = times(18, i => {
        // Six items to a row, with the row step of 22 matching the boards. Item 8 is in column 2
        // of row 1, at x -11.2 and y -20, the upper edge of the third board. Here y is the foot of
        // the item, which is drawn upwards from it.
        const [x, y] = [-38 + (i % 6) * 13.4, -42 + Math.floor(i / 6) * 22];
        // Steps of 3 through five colours never repeat a colour on neighbouring items and use all
        // five before starting again: seed 0 gives entries 0, 3, 1, 4, 2. The seed should be a
        // whole number from 0 up, as pick uses the remainder as an index.
        const colour = pick(["#fff0c8", "#d8482c", "#5aa0c8", "#f0c04a", "#8ac06a"], i * 3 + seed);
        // Every fourth item is a round jar, the others are upright blocks 9 wide and 15 high. The
        // seed moves the place of the first jar: with seed 1 it is item 3.
        return (i + seed) % 4 === 0 ? circle(x + 4, y - 6, 5, colour, edged(1.4)) : rect(x, y - 15, 9, 15, 1, colour, edged(1.4));
    });
    // The boards are painted after the goods so that they cover the outlines at their feet, which
    // makes the items look as if they stand on the wood.
    return rect(-48, -70, 96, 70, 3, "#4a2a1c", edged(2.4)) + load.join("") + boards.join("");
}
