import { icon, image, slot } from "./kitButtons";
import { column, type Part, put, row, stack } from "./kitLayout";
import { label, type TextStyleName, words } from "./kitText";

/** Names of a cell's parts; null leaves one out. */
interface CellParts {
    bg?: string | null;
    frame?: string | null;
    icon?: string | null;
    num?: string | null;
    label?: string | null;
}

/**
 * A square for a good or a piece of equipment: `cell()`, `cell(64, { label: null })`. Its parts are imgKuang, imgIcon, txtNum and txtLabel.
 * The frame is the quality and lies below the icon.
 */
export function cell(size = 80, parts: CellParts = {}): Part {
    const { bg = null, frame = "imgKuang", icon = "imgIcon", num = "txtNum", label: text = "txtLabel" } = parts;
    const inner = Math.round(size * 0.78);
    return {
        ...stack(
            frame ? image("GOOD_COLOR_KUANG0_png", size, size, frame) : image("GOOD_COLOR_KUANG0_png", size),
            ...(bg ? [image("HERO_COLOR_BG3_png", size, size, bg)] : []),
            ...(icon ? [put(slot(icon, inner), { centerX: 0, centerY: -1 })] : []),
            ...(num ? [put(label(num, "count", { w: size - 10, align: "right" }), { right: 6, bottom: 4 })] : []),
            ...(text ? [put(label(text, "small", { w: size - 8, h: size - 8, size: 13 }), { left: 4, top: 4 })] : []),
        ),
        w: size,
        h: size,
    };
}

/** A square for a hero's portrait: imgBG, imgKuang, imgIcon. */
export const portrait = (size = 80, parts: CellParts = {}): Part => cell(size, { bg: "imgBG", num: null, label: null, ...parts });

/** A slot that waits for a piece: a sunken ground that code changes by the slot's quality. */
export const depot = (name: string, size = 80): Part => image("DEPOT_ITEM_BG_png", size, size, name);

/** Parts on a background picture that is stretched to their size. */
const on =
    (key: string, pad: number | [number, number]) =>
    (...parts: Part[]): Part => ({
        is: "group",
        flow: "column",
        pad,
        children: [{ is: "image", key, at: { left: 0, right: 0, top: 0, bottom: 0 } }, ...parts],
    });

/** A raised card: list rows, things to choose. */
export const card = on("CARD_png", 8);
/** The chosen card. */
export const cardOn = on("CARD_ON_png", 8);
/** A pale field for facts. */
export const field = on("FIELD_png", 10);
/** A sunken ground for lists and cells. */
export const inset = on("INSET_png", 8);
/** The sheet under tabs. */
export const sheet = on("PANEL_png", 10);
/** Dark glass over a scene. */
export const glass = on("GLASS_png", [14, 8]);
/** A dark band for a message over a scene. */
export const band = on("BAND_png", [40, 4]);

/** A sunken ground at stage coordinates, under a list that code makes there. */
export const listGround = (x: number, y: number, w: number, h: number): Part =>
    put({ ...inset(), w: w + 16, h: h + 16 }, { left: x - 8, top: y - 8 });

/** A heading on a red strip that fades. */
export const heading = (text: string): Part => ({
    ...stack({ is: "image", key: "HEADING_png" }, put(words(text, "light", { size: 14 }), { left: 11, top: 1 })),
    h: 22,
});

/** A name and a value on a stripe: `fact("攻击", "txtAtk", "noto:crossed-swords")`; on dark grounds with the style "light". */
export function fact(text: string, name: string, sign = "", style: TextStyleName = "name"): Part {
    const light = style === "light" || style === "bright";
    return {
        is: "group",
        flow: "row",
        gap: 6,
        pad: [8, 0],
        h: 26,
        children: [
            ...(light ? [] : [put({ is: "image", key: "STRIPE_png" }, { left: 0, top: 1, right: 0, bottom: 1 })]),
            ...(sign ? [icon(sign, 20)] : []),
            words(text, light ? "light" : "note"),
            label(name, style, { align: "right", size: 15 }),
        ],
    };
}

/**
 * A bar that code stretches by the fill's scaleX: `bar("imgExp", 200, "PURPLE", "txtExp")`.
 * Colours: GREEN life, RED foe, BLUE mana, GOLD progress, PURPLE experience.
 */
export const bar = (
    name: string,
    w: number,
    colour: "GREEN" | "RED" | "BLUE" | "GOLD" | "PURPLE" | "WHITE" = "GOLD",
    text?: string,
    h = 18,
): Part => ({
    ...stack(
        { is: "image", key: "BAR_png" },
        put({ is: "image", name, key: `BATTLE_BAR_${colour}_png`, w: w - 6, h: h - 6 }, { left: 3, top: 3 }),
        ...(text ? [put(label(text, "count", { w, h, size: Math.min(13, h - 5), edge: 2.6 }), { left: 0, top: -1 })] : []),
    ),
    w,
    h,
});

/** An icon and an amount: prices, costs, stocks. */
export const price = (sign: string, name: string, w = 70, style: TextStyleName = "price"): Part => ({
    ...row(icon(sign, 24), label(name, style, { w, align: "left" })),
    gap: 4,
});

/** Stars that code swaps between LABEL_STAR_png and LABEL_STAR_BG_png: name0, name1, … */
export const stars = (name: string, count = 3, size = 30): Part => ({
    ...row(...Array.from({ length: count }, (_, i) => image("LABEL_STAR_BG_png", size, size, `${name}${i}`))),
    gap: 2,
});

/** A currency over the scene: icon, amount, plus. */
export const purse = (sign: string, text: string, w = 122, more?: string): Part => ({
    ...stack(
        put({ is: "image", key: "COIN_BAR_png", w: w - 10, h: 26 }, { left: 10, top: 4 }),
        put(icon(sign, 34), { left: 0, top: 0 }),
        put(label(text, "light", { w: w - (more ? 68 : 48), align: "right", colour: "#fff4c8" }), { left: 36, top: 7 }),
        ...(more ? [put(image("BTN_ADD_png", 26, 27, more), { right: 0, top: 4 })] : []),
    ),
    w,
    h: 34,
});

/** Facts below each other under a heading. */
export const facts = (title: string, ...parts: Part[]): Part => ({
    ...field(heading(title), { ...column(...parts), gap: 0, pack: "start" }),
    gap: 6,
    pad: 6,
});

/** Before a place on a leaderboard: a medal for the first three, then the number. */
export const placeSign = (): Part => ({
    ...stack(
        put(image("LABEL_RANK1_png", 30, 34, "imgIndex"), { centerX: 0, centerY: 0 }),
        put(label("txtIndex", "name", { w: 56 }), { centerX: 0, centerY: 0 }),
    ),
    w: 56,
    h: 34,
});
