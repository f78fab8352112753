/*
 * Draws the small signs of the interface: stars, bars, badges, stamps, icons and the marks shown
 * in battle. Helper functions take what varies, such as a colour, a word or a state, and return a
 * picture whose draw function builds the SVG text when it is rendered; MARKS ties these to their
 * keys. Some come from sign() by name, others are drawn here from plain shapes. Where keys are
 * numbered, the index is also the quality, the side or the rank, so the order of such lists
 * carries meaning. Pairs of states share one size, so one can replace the other.
 */
import { inked, letters } from "../letters";
import { BRONZE, INK, QUALITY, QUALITY_GROUND } from "../palette";
import { sign } from "../signs";
import { circle, ellipse, gradient, group, line, path, rect, type Stops } from "../svg";
import { edges, type Picture, type Pictures } from "./picture";

/**
 * Half the ink's width, r / 4, lies outside the points. For r 14.5 that is about 3.6, so the star
 * is some 17.4 wide to either side of x 18 and just fits into 36; a larger r needs a larger
 * picture.
 */
function star(x: number, y: number, r: number, won: boolean): string {
    const points = Array.from({ length: 10 }, (_, i) => {
        // Starts at the top, as -90 degrees points up in SVG, and goes on by 36 degrees.
        const angle = -Math.PI / 2 + (i * Math.PI) / 5;
        // Odd points are the inner ones, at half the radius. For (18, 19) and r 14.5 the first two
        // points are 18.0 4.5 and 22.3 13.1.
        const length = i % 2 ? r * 0.5 : r;
        return `${(x + Math.cos(angle) * length).toFixed(1)} ${(y + Math.sin(angle) * length).toFixed(1)}`;
    });
    const d = `M${points.join("L")}Z`;
    // The same path twice: a wide ink stroke first, then the coloured star, which covers the inner
    // half of that stroke and leaves the outer one as a rim.
    return (
        path(d, INK, { stroke: INK, "stroke-width": r * 0.5, "stroke-linejoin": "round" }) +
        path(d, gradient(won ? ["#fffbc0", "#ffc61e@.55", "#f08a0a"] : ["#8a7a6a", "#5a4c40"]), {
            stroke: won ? "#ffe27a" : "#6a5a4c",
            "stroke-width": r * 0.12,
            "stroke-linejoin": "round",
        })
    );
}

/**
 * The names become part of the keys, as in BATTLE_BAR_GOLD_png, which the loading panel needs by
 * that name. RED and BLUE are also used directly for two more pictures.
 */
const BARS: Record<string, Stops> = {
    GREEN: ["#c9ff7a", "#58c81e@.5", "#2f8f10"],
    RED: ["#ffab8a", "#ee3d22@.5", "#a81610"],
    BLUE: ["#a8ecff", "#2ea3ee@.5", "#1560b0"],
    GOLD: ["#fff3a0", "#ffc02a@.5", "#cf7a0c"],
    PURPLE: ["#e0c2ff", "#a062ee@.5", "#6428b0"],
    WHITE: ["#ffffff", "#e8e4da@.5", "#b4ac9c"],
};

/** A fill that code stretches from nothing to its full width, without ends that would be squeezed. */
const fill = (colours: Stops, h = 12): Picture => ({
    w: 24,
    h,
    slice: edges(4, 3),
    // The corner radius of 3 stays within the slice of 4 by 3, and 16 by 6 is left to stretch.
    draw: () => rect(0, 0, 24, h, 3, gradient(colours)) + rect(1.5, 1, 21, h * 0.32, 1.6, "#fff", { opacity: 0.5 }),
});

/** A portrait badge of a main attribute. */
const attribute = (word: string, colours: Stops, ink: string): Picture => ({
    w: 34,
    h: 34,
    // The letter is placed at y 23, which is 6 below the badge's centre at 17; if the circles
    // move, it has to move with them.
    draw: () =>
        circle(17, 18.5, 15, "#000", { opacity: 0.3 }) +
        circle(17, 17, 15.5, INK) +
        circle(17, 17, 14, gradient(BRONZE)) +
        circle(17, 17, 11.6, gradient(colours), { stroke: INK, "stroke-width": 1 }) +
        inked(letters(word, 17, 23, { size: 18 }), ["#ffffff", "#fff0b8"], ink, 3),
});

const medal = (place: string, colours: Stops, ink: string): Picture => ({
    w: 30,
    h: 34,
    // The ribbon comes first, since its point ends at (15, 21), the centre of the disc that covers
    // it.
    draw: () =>
        path("M7 2H23V16L15 21L7 16Z", gradient(["#ff7a4a", "#b81e14"]), { stroke: INK, "stroke-width": 1.6 }) +
        circle(15, 21, 11.5, INK) +
        circle(15, 21, 10, gradient(colours)) +
        circle(15, 21, 7.6, "none", { stroke: ink, "stroke-width": 1, opacity: 0.6 }) +
        inked(letters(place, 15, 26, { font: "print", size: 13 }), ["#ffffff", "#fff6d0"], ink, 2.4),
});

/** A stamp in seal red or another ink, a little turned. */
const stamp = (word: string, colour: string): Picture => ({
    w: 92,
    h: 56,
    // The group turns everything about (46, 28), the centre of the picture, and the space around
    // the frame is what the turned corners need. Words here have three characters: at size 21 with
    // gaps of 1 they take about 65 of the inner frame's 72, so a fourth would not fit.
    draw: () =>
        group(
            rect(6, 12, 80, 32, 6, "#fff8e4", { opacity: 0.82 }) +
                rect(6, 12, 80, 32, 6, "none", { stroke: colour, "stroke-width": 3 }) +
                rect(10, 16, 72, 24, 3, "none", { stroke: colour, "stroke-width": 1.2 }) +
                path(letters(word, 46, 36, { size: 21, gap: 1 }), colour),
            "rotate(-9 46 28)",
        ),
});

const tag = (colours: Stops): Picture => ({
    w: 40,
    h: 26,
    slice: edges(9),
    // The slice of 9 holds the corner radius of 7 and leaves 22 by 8 to stretch behind a text.
    draw: () =>
        rect(0, 0, 40, 26, 7, INK) + rect(1.5, 1.5, 37, 23, 5.6, gradient(colours)) + rect(4, 3, 32, 7, 3.4, "#fff", { opacity: 0.3 }),
});

const signed = (name: string, size: number): Picture => ({
    w: size,
    h: size,
    // The icon takes 88% of the picture, with 6% free at each side, 4% above and 8% below. For a
    // size of 40 it is 35.2 wide and starts at (2.4, 1.6).
    draw: () => sign(name, size * 0.06, size * 0.04, size * 0.88),
});

/** A chest whose lid stands open or not. */
const chest = (open: boolean, material: string, size = 72): Picture => ({
    w: size,
    h: size,
    // The glow comes first, so that it shines from behind the chest. The sign's name is put
    // together from state and material: a closed golden one is game-icons:locked-chest:gold.
    draw: () =>
        (open ? circle(size / 2, size * 0.42, size * 0.46, gradient(["#fff3a0/.9", "#ffc23a/0"], "round")) : "") +
        sign(`game-icons:${open ? "open-treasure-chest" : "locked-chest"}:${material}`, size * 0.06, size * 0.06, size * 0.88),
});

const order = (name: string, chosen: boolean): Picture => ({
    w: 40,
    h: 40,
    // An order that is not chosen has a brown rim and face, and its icon is faded as well. The
    // empty string is the group's transform: the icon is already in place.
    draw: () =>
        rect(0, 0, 40, 40, 9, INK) +
        rect(1.6, 1.6, 36.8, 36.8, 7.6, gradient(chosen ? BRONZE : ["#a98a6a", "#6b4a30"])) +
        rect(4.4, 4.4, 31.2, 31.2, 5, gradient(chosen ? ["#ff9a70", "#cf2a18"] : ["#7a5a44", "#5a3c28"]), {
            stroke: INK,
            "stroke-width": 1,
        }) +
        group(sign(name, 7, 6.5, 26), "", { opacity: chosen ? 1 : 0.55 }),
});

/** The shadow under a unit; ours have a green ring. */
const shadow = (ours: boolean): Picture => ({
    w: 64,
    h: 26,
    // The shadow stays almost even up to .8 of its radius, which is 24 of 30, and then fades out.
    // The ring at 27 lies in that fading part. In MARKS the list starts with true, so
    // BATTLE_SHADOW0_png is ours.
    draw: () =>
        ellipse(32, 13, 30, 11, gradient(["#2a160c/.5", "#2a160c/.46@.8", "#2a160c/0"], "round")) +
        (ours ? ellipse(32, 13, 27, 9.6, "none", { stroke: "#d6ff7a", "stroke-width": 1.8, opacity: 0.75 }) : ""),
});

/** A stand for birds, in the colour of their quality. */
const pedestal = (quality: number): Picture => ({
    w: 100,
    h: 34,
    // The top lies 3 higher than the wooden base, which shows below it as the stand's side.
    // Quality 0 is looked up in both palette tables like the others.
    draw: () =>
        ellipse(50, 20, 47, 13, "#000", { opacity: 0.28 }) +
        ellipse(50, 17, 46, 13, gradient(["#b97a42", "#6d3818"]), { stroke: INK, "stroke-width": 2 }) +
        ellipse(50, 14, 40, 10, gradient(QUALITY_GROUND[quality]), { stroke: QUALITY[quality], "stroke-width": 2 }),
});

const vip = (active: boolean): Picture => ({
    w: 56,
    h: 30,
    // The shape is notched on the left and pointed on the right. Both states have the same outline
    // and letters; active changes colours alone.
    draw: () =>
        path("M4 4H46L53 15L46 26H4L9 15Z", gradient(active ? ["#ffcf6a", "#ee5a1e@.5", "#b81e10"] : ["#b4aea4", "#7d776e"]), {
            stroke: INK,
            "stroke-width": 2,
            "stroke-linejoin": "round",
        }) +
        path("M8 7H44", "none", { stroke: "#fff", "stroke-width": 2, opacity: 0.4 }) +
        inked(
            letters("VIP", 28, 20.5, { font: "print", size: 14, gap: 1 }),
            ["#ffffff", active ? "#ffe27a" : "#e0dcd4"],
            active ? "#6a0d08" : "#4a4640",
            3,
        ),
});

/** Icons, stars, bars and stamps. */
export const MARKS: Pictures = {
    LABEL_STAR_png: { w: 36, h: 36, draw: () => star(18, 19, 14.5, true) },
    LABEL_STAR_BG_png: { w: 36, h: 36, draw: () => star(18, 19, 14.5, false) },
    STAR_BIG_png: { w: 72, h: 72, draw: () => star(36, 38, 29, true) },
    DOT_png: {
        w: 18,
        h: 18,
        // The white circle is 1.6 larger than the red one, a rim that sets the dot off from
        // whatever it lies on.
        draw: () =>
            circle(9, 10, 7.5, "#000", { opacity: 0.3 }) +
            circle(9, 9, 7.5, "#fff") +
            circle(9, 9, 5.9, gradient(["#ff7a5a", "#e01a10"])) +
            ellipse(8, 6.8, 2.6, 1.6, "#fff", { opacity: 0.7 }),
    },
    /** The groove in which a bar grows, 3 wider each way. */
    BAR_png: {
        w: 36,
        h: 18,
        slice: edges(9, 8),
        // The hollow starts at 2.8, a little before the 3 at which a fill begins, so a full bar
        // covers nearly all of it. A fill of 12 and 3 on both sides make the height of 18.
        draw: () =>
            rect(0, 0, 36, 18, 7, INK) +
            rect(1.4, 1.4, 33.2, 15.2, 5.8, gradient(["#8a5522", "#f2cc74"])) +
            rect(2.8, 2.8, 30.4, 12.4, 4, gradient(["#1d0c08", "#4a2618"])),
    },
    ...Object.fromEntries(Object.entries(BARS).map(([name, colours]) => [`BATTLE_BAR_${name}_png`, fill(colours)])),
    "MERGE_UI_json.BATTLE_BAR_RED_png": fill(BARS.RED),
    HERO_BATTLE_ITEM_MP_BAR_png: fill(BARS.BLUE),
    /** A groove for the small bars over units' heads. */
    BAR_THIN_png: { w: 20, h: 8, slice: edges(4, 3), draw: () => rect(0, 0, 20, 8, 3, INK) + rect(1, 1, 18, 6, 2, "#5a3a2a") },
    SCROLL_png: {
        w: 12,
        h: 40,
        slice: edges(5, 14),
        // The grip lines lie between 15 and 25, inside the middle from 14 to 26 that stretches, so
        // they move apart as the handle gets longer.
        draw: () =>
            rect(0, 0, 12, 40, 6, INK) +
            rect(1.4, 1.4, 9.2, 37.2, 4.6, gradient(["#fff0a8", "#e0a038@.5", "#a8651c"], "right")) +
            [16, 20, 24].map(y => rect(3.4, y - 0.7, 5.2, 1.4, 0.7, "#7a3f10")).join(""),
    },
    INPUT_png: {
        w: 32,
        h: 36,
        slice: edges(9),
        // The darker tone at the top ends at .3 and the pale one holds from there on, like the
        // shade of an upper edge on a sunken field.
        draw: () => rect(0, 0, 32, 36, 7, INK) + rect(1.6, 1.6, 28.8, 32.8, 5.6, gradient(["#f3dfb0", "#fffdf2@.3"])),
    },
    COIN_BAR_png: {
        w: 40,
        h: 26,
        slice: edges(12),
        // The radius of each layer is about half its height, 13 of 26 for the ink, so the ends are
        // round.
        draw: () =>
            rect(0, 0, 40, 26, 13, INK) +
            rect(1.4, 1.4, 37.2, 23.2, 11.6, gradient(["#f7d682", "#9a5c1e"])) +
            rect(2.9, 2.9, 34.2, 20.2, 10, gradient(["#3b1a10", "#6a3a22"])),
    },
    RIBBON_TAG_png: {
        w: 50,
        h: 20,
        slice: [6, 4, 14, 4],
        // The right border of 14 is wider than the left one because it holds the notch, which cuts
        // in from 48 to 40. A smaller border would stretch the notch with the text.
        draw: () => path("M1 1H48L40 10L48 19H1Z", gradient(["#ff7a4a", "#c0200e"]), { stroke: INK, "stroke-width": 1.6 }),
    },
    MINI_TIP_GREEN_BG_png: tag(["#b4f07a", "#4ba31c"]),
    MINI_TIP_RED_BG_png: tag(["#ff9a70", "#cf2a18"]),
    MINI_TIP_GRAY_BG_png: tag(["#c8c0b4", "#8a8276"]),
    LABEL_MAIN_ATT0_png: attribute("力", ["#ff8a5a", "#b81e14"], "#5a0d08"),
    LABEL_MAIN_ATT1_png: attribute("敏", ["#a8ee6a", "#2f8f10"], "#123f08"),
    LABEL_MAIN_ATT2_png: attribute("智", ["#8adcff", "#1560b0"], "#0c2a5a"),
    LABEL_RANK1_png: medal("1", ["#fff6b0", "#ffc22e@.5", "#c8700c"], "#7a3a08"),
    LABEL_RANK2_png: medal("2", ["#ffffff", "#c2ced8@.5", "#7d8fa0"], "#44525f"),
    LABEL_RANK3_png: medal("3", ["#ffd9a8", "#d8823a@.5", "#8a3f14"], "#56240a"),
    IMG_TIP_GET_png: stamp("已领取", "#c0200e"),
    IMG_TIP_FINISH_png: stamp("已完成", "#c0200e"),
    IMG_TIP_PROCESS_png: stamp("进行中", "#2a7a9a"),
    IMG_TIP_UNDO_png: stamp("未达成", "#8a7460"),
    IMG_TIP_PROBE0_png: stamp("未巡查", "#8a7460"),
    IMG_TIP_PROBE1_png: stamp("已巡查", "#3f8a1a"),
    IMG_TIP_PK_SUCCESS_png: stamp("已击败", "#c0200e"),
    IMG_ICON_LOCK_png: signed("noto:locked", 40),
    IMG_ICON_UNLOCK_png: signed("noto:unlocked", 40),
    IMG_BOX_CLOSE_png: chest(false, "gold"),
    IMG_BOX_OPEN_png: chest(true, "gold"),
    IMG_WORK_DAILY_BOX0_png: chest(false, "wood", 64),
    IMG_WORK_DAILY_BOX1_png: chest(false, "steel", 64),
    IMG_WORK_DAILY_BOX2_png: chest(false, "purple", 64),
    IMG_WORK_DAILY_BOX3_png: chest(false, "red", 64),
    VIP_ICON_ACTIVE_png: vip(true),
    VIP_ICON_GRAY_png: vip(false),
    ICON_WOOD_png: signed("game-icons:wood-pile:wood", 36),
    ICON_MINE_png: signed("game-icons:ore:steel", 36),
    ICON_FEEL_png: signed("noto:red-heart", 40),
    ICON_EXP_png: signed("game-icons:stars-stack:purple", 32),
    ICON_ORDER0_png: signed("game-icons:broadsword:steel", 34),
    ICON_ORDER1_png: signed("game-icons:bow-arrow:wood", 34),
    ICON_ORDER2_png: signed("game-icons:crested-helmet:gold", 34),
    ICON_ORDER3_png: signed("game-icons:crossbow:gold", 34),
    BTN_ORDER_ATTACK_UP_png: order("noto:crossed-swords", false),
    BTN_ORDER_ATTACK_DOWN_png: order("noto:crossed-swords", true),
    BTN_ORDER_BACK_UP_png: order("noto:shield", false),
    BTN_ORDER_BACK_DOWN_png: order("noto:shield", true),
    ...Object.fromEntries(Array.from({ length: 6 }, (_, i) => [`LABEL_STAND_COLOR${i}_png`, pedestal(i)])),
    IMG_GUIDE_HAND_png: {
        w: 64,
        h: 64,
        // The sign is placed upright and then turned 25 degrees anticlockwise about the picture's
        // centre.
        draw: () => group(sign("noto:backhand-index-pointing-up-light-skin-tone", 6, 6, 52), "rotate(-25 32 32)"),
    },
    IMG_GUIDE_CIRCLE_png: {
        w: 100,
        h: 100,
        // The yellow ring covers the radii 43 to 47 and the orange one 40 to 42. Neither is
        // filled, so what they point at stays visible.
        draw: () =>
            circle(50, 50, 45, "none", { stroke: "#ffe27a", "stroke-width": 4 }) +
            circle(50, 50, 41, "none", { stroke: "#ff8a00", "stroke-width": 2 }),
    },
    /** Under our units and under the enemy's. */
    ...Object.fromEntries([true, false].map((ours, i) => [`BATTLE_SHADOW${i}_png`, shadow(ours)])),
    /** Under a unit that a skill may hit. */
    TARGET_SELECT_TIP_png: {
        w: 90,
        h: 44,
        // The dark ring is 5 wide and unbroken under dashes of 2.6, so it edges them and shows in
        // their gaps, on light ground and dark.
        draw: () =>
            ellipse(45, 22, 40, 17, gradient(["#ffe27a/.1", "#ff8a00/.45"], "round")) +
            ellipse(45, 22, 40, 17, "none", { stroke: "#7a1a08", "stroke-width": 5 }) +
            ellipse(45, 22, 40, 17, "none", { stroke: "#ffe27a", "stroke-width": 2.6, "stroke-dasharray": "18 8" }),
    },
    /** The round area that a skill reaches, 300 across. */
    IMG_BATTLE_SKILL_AREA_png: {
        w: 310,
        h: 310,
        scale: 1,
        // A radius of 148 and half of the 5 wide stroke reach 150.5, which gives the 300 across.
        // Another radius would make the drawn area differ from that measure.
        draw: () => {
            // 24 short lines, 15 degrees apart, that point to the centre.
            const marks = Array.from({ length: 24 }, (_, i) => {
                const [x, y] = [Math.cos((i * Math.PI) / 12), Math.sin((i * Math.PI) / 12)];
                // Every sixth line, at the right, bottom, left and top, starts further in and is
                // 24 long instead of 8.
                const inner = i % 6 ? 134 : 118;
                // For i = 6 the direction is straight down, and the line runs from (155, 273) to
                // (155, 297).
                return `M${155 + x * inner} ${155 + y * inner}L${155 + x * 142} ${155 + y * 142}`;
            });
            // The dark ring has to come before the pale one that lies on it and leaves it visible
            // as an edge on both sides.
            return (
                circle(155, 155, 148, gradient(["#ffd45a/.04", "#ffb02a/.12@.7", "#ff8a1e/.42"], "round")) +
                circle(155, 155, 148, "none", { stroke: "#7a1a08", "stroke-width": 5, opacity: 0.7 }) +
                circle(155, 155, 148, "none", { stroke: "#ffe98a", "stroke-width": 2.6 }) +
                circle(155, 155, 106, "none", { stroke: "#ffe98a", "stroke-width": 1.6, "stroke-dasharray": "30 12", opacity: 0.8 }) +
                line(marks.join(""), "#fff3b0", 2.4)
            );
        },
    },
    IMG_BATTLE_SKILL_RECT_png: {
        w: 90,
        h: 90,
        slice: edges(18),
        // The stroke of 5 is centred 2.5 from the edge, so it touches the edge without being cut.
        // The borders of 18 keep corners and lines as they are when the area is stretched.
        draw: () =>
            rect(2.5, 2.5, 85, 85, 10, "#ff9a2a", { opacity: 0.28 }) +
            rect(2.5, 2.5, 85, 85, 10, "none", { stroke: "#7a1a08", "stroke-width": 5, opacity: 0.7 }) +
            rect(2.5, 2.5, 85, 85, 10, "none", { stroke: "#ffe98a", "stroke-width": 2.4 }),
    },
    // by what a medicine does
    FJZ_ICON_MED0_png: signed("game-icons:swap-bag:wood", 44),
    FJZ_ICON_MED1_png: signed("noto:sake", 44),
    FJZ_ICON_MED2_png: signed("noto:herb", 44),
    FJZ_ICON_MED3_png: signed("noto:hot-pepper", 44),
    FJZ_ICON_MED4_png: signed("game-icons:round-potion:gold", 44),
    FJZ_ICON_MED5_png: signed("noto:teacup-without-handle", 44),
    FJZ_ICON_MED6_png: signed("game-icons:pill-drop:red", 44),
    FJZ_ICON_MED7_png: signed("noto:jar", 44),
    FJZ_ICON_MED8_png: signed("game-icons:herbs-bundle:jade", 44),
    FJZ_ICON_SILK_png: signed("game-icons:tied-scroll:red", 44),
    FJZ_STAND_ITEM_BG_png: {
        w: 50,
        h: 40,
        // The red top lies 4 above the stone and is smaller, so the stone shows as a rim around
        // it.
        draw: () =>
            ellipse(25, 26, 24, 12, "#000", { opacity: 0.25 }) +
            ellipse(25, 22, 23, 13, gradient(["#e8dcc4", "#8a7a66"]), { stroke: INK, "stroke-width": 2 }) +
            ellipse(25, 18, 18, 9, gradient(["#d2452c", "#7a1a12"]), { stroke: "#f2cc74", "stroke-width": 1.6 }),
    },
    DXC_ELEMENT_BG_png: {
        w: 60,
        h: 60,
        // The pale line follows the left and upper edge alone, as if light came from there; the
        // short dark strokes are scratches.
        draw: () =>
            rect(0, 0, 60, 60, 3, "#4a3a2c") +
            rect(1, 1, 58, 58, 3, gradient(["#b8a68a", "#8f7c62"])) +
            path("M3 57V5Q3 3 5 3H57", "none", { stroke: "#e0d0b0", "stroke-width": 2, opacity: 0.6 }) +
            path("M14 22l8 5M40 44l9 -3M38 12l4 7", "none", { stroke: "#5a4a38", "stroke-width": 1.6, opacity: 0.4 }),
    },
    DXC_ELEMENT_SELECT_BG_png: {
        w: 60,
        h: 60,
        // As large as DXC_ELEMENT_BG_png and without a fill, so it fits over that tile and leaves
        // its content visible.
        draw: () =>
            rect(2.5, 2.5, 55, 55, 6, "none", { stroke: "#7a1a08", "stroke-width": 5 }) +
            rect(2.5, 2.5, 55, 55, 6, "none", { stroke: "#ffe27a", "stroke-width": 2.6 }),
    },
    /** Over a skill that cools down; code shortens it. */
    COOL_png: { w: 20, h: 20, slice: edges(6), draw: () => rect(0, 0, 20, 20, 5, "#1a0c08", { opacity: 0.66 }) },
    /** On skills that are dragged to a place. */
    DRAG_png: {
        w: 26,
        h: 26,
        // A cross about (13, 13) with an arrowhead at each of its four ends, in one path so that
        // the arms and heads share a stroke.
        draw: () =>
            circle(13, 13, 12, INK) +
            circle(13, 13, 10.4, gradient(["#8adcff", "#1560b0"])) +
            line(
                "M13 6.5v13M6.5 13h13M10.8 8.6L13 6.4l2.2 2.2M10.8 17.4L13 19.6l2.2-2.2M8.6 10.8L6.4 13l2.2 2.2M17.4 10.8L19.6 13l-2.2 2.2",
                "#fff",
                1.9,
            ),
    },
    ALARM_png: {
        w: 960,
        h: 540,
        scale: 0.5,
        // Clear up to .55 of the radius, then red towards the edges, so the middle of the screen
        // stays free. The size and the scale of 0.5 both make it a file of its own.
        draw: () => rect(0, 0, 960, 540, 0, gradient(["#e01a10/0", "#e01a10/0@.55", "#c0140a/.75"], "round")),
    },
};
