import type { TextLook } from "../../src/engine/TextLook";
import { type Part, put, row, stack } from "./kitLayout";
import { label, words } from "./kitText";

type Size = "L" | "M" | "S";

const SIZES = { L: { w: 128, h: 50, size: 19 }, M: { w: 104, h: 42, size: 16 }, S: { w: 76, h: 32, size: 14 } };

const button =
    (dye: string, look: TextLook) =>
    (name: string, text: string, size: Size = "L", w?: number): Part => {
        const fixed = SIZES[size];
        const key = `BTN_${dye}${size === "L" ? "" : `_${size}`}`;
        const spacing = text.length < 3 ? Math.round(fixed.size * 0.18) : 0;
        return { is: "button", name, key: `${key}_png`, text, ...look, ...fixed, ...(w && { w }), ...(spacing && { spacing }) };
    };

/** The one main action of a window, at the right: `gold("btnOK", "确定")`, `gold("btnBuy", "购买", "S")`. */
export const gold = button("GOLD", { colour: "#fffdf0", outline: "#7a3206" });
/** Fights or spends. */
export const red = button("RED", { colour: "#fff8e6", outline: "#6a0d08" });
/** Grows, refreshes, takes a reward. */
export const jade = button("JADE", { colour: "#fbfff0", outline: "#245409" });
/** Everything else: cancel, sort, look. */
export const wood = button("WOOD", { colour: "#5a2d14" });

/** A picture by its key; named ones take touches when the view says so. */
export const image = (key: string, w: number, h = w, name?: string): Part => ({
    is: "image",
    key,
    w,
    h,
    ...(name && { name, middle: true }),
});

/** A picture that code chooses. */
export const slot = (name: string, w: number, h = w): Part => ({ is: "image", name, w, h, middle: true });

/**
 * An icon from the icon sets, drawn in this size by the content build: "noto:bell" (coloured), "game-icons:broadsword:steel"
 * (embossed; blade pole jblade gblade steel gold copper jade red blue purple wood white dark) or "own:coin|ingot|gem|purse|jadeseal".
 */
export const icon = (sign: string, size = 24, name?: string): Part => image(`SIGN ${size} ${sign}`, size, size, name);

/** A round button with an icon and, below it, a word: `round("btnPack", "noto:scroll", "任务", "silk")`. */
export function round(name: string, sign: string, word = "", face: "red" | "gold" | "silk" | "jade" = "red", size = 56): Part {
    const picture = image(`ROUND ${size} ${face} ${sign}`, size, size + 4, name);
    if (!word) return picture;
    const text = words(word, "light", { size: 13, colour: "#fff6da", outline: "#3a150a", edge: 3.6 });
    return { ...stack(put(picture, { centerX: 0, top: 0 }), put(text, { centerX: 0, bottom: 0 })), w: size + 8, h: size + 12 };
}

/** A part with the red dot that says "look here"; it is hidden until code shows it. */
export const dotted = (part: Part, name: string): Part => ({
    ...stack(put(part, { left: 0, top: 0 }), { ...put(image("DOT_png", 18, 18, name), { right: -3, top: -3 }), visible: false }),
    w: part.w,
    h: part.h,
});

/** A small round button: "ADD", "REDUCE", "PREV", "NEXT", "HELP", "PAUSE". */
export const knob = (name: string, mark: "ADD" | "REDUCE" | "PREV" | "NEXT" | "HELP" | "PAUSE"): Part =>
    image(`BTN_${mark}_png`, 36, 38, name);

/** The same as a button part, for views that ask for one. */
export const knobButton = (name: string, mark: "ADD" | "REDUCE" | "PREV" | "NEXT" | "HELP" | "PAUSE"): Part => ({
    is: "button",
    name,
    key: `BTN_${mark}_png`,
    w: 36,
    h: 38,
});

/** An amount between buttons that decrease and increase it. */
export const amount = (less: string, text: string, more: string, w = 90): Part => ({
    ...row(knob(less, "REDUCE"), framedNumber(text, w), knob(more, "ADD")),
    gap: 6,
});

const framedNumber = (name: string, w: number): Part => ({ ...stack(image("INPUT_png", w, 34), label(name, "name", { h: 34 })), w, h: 34 });

/** A page turner for PageCompt: btnPrev, txtPage, btnNext. */
export const pager = (): Part => row(knobButton("btnPrev", "PREV"), label("txtPage", "name", { w: 56 }), knobButton("btnNext", "NEXT"));

/** A tick box with its words; the tick is a part that code shows and hides. */
export const tick = (box: string, mark: string, text: string): Part => ({
    ...row(
        { ...stack(image("CHECK_BOX_png", 28, 28, box), { ...put(image("CHECK_png", 28, 28, mark), { left: 0, top: 0 }) }), w: 28, h: 28 },
        words(text, "note"),
    ),
    gap: 6,
});

/** Makes one button of several parts, which shrink together when it is pressed; the view declares it as a Box. */
export const whole = (name: string, part: Part): Part => ({
    ...stack(put(part, { left: 0, top: 0 })),
    name,
    ...{ w: part.w, h: part.h, middle: true },
});

/** A large main button; the view declares it as a Box. */
export const command = (name: string, text: string, w = 200, dye: "RED" | "GOLD" = "RED"): Part =>
    whole(name, {
        ...stack(
            { is: "image", key: `BTN_${dye}_png` },
            put(words(text, "light", { size: 22, spacing: 5, outline: dye === "RED" ? "#6a0d08" : "#7a3206" }), {
                centerX: 2,
                centerY: -2,
            }),
        ),
        ...{ w, h: 54 },
    });
