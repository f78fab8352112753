/*
 * Builds the parts shared by windows that list heroes: the headings, the window with its ground
 * and buttons, and the line for one hero. A caller describes the columns once and hands the same
 * numbers to the headings and to the lines, which keeps the two aligned. The headings go into the
 * window as extra parts, while the lines are placed on the ground by code.
 */
import { board, framed } from "./kit";
import { gold, slot, wood } from "./kitButtons";
import { listGround, portrait } from "./kitCells";
import { type Part, put } from "./kitLayout";
import { label, words } from "./kitText";

/** Where the columns of a list of heroes begin. */
interface HeroColumns {
    hero: number;
    /**
     * Left out or 0, the column disappears from the headings and from the lines alike, as both
     * test it for truth.
     */
    loyal?: number;
    troop: number;
    skill: number;
    rating: number;
}

/**
 * Columns count from the left edge of a line, and the ground begins at 30 in the window, hence the
 * 30 added here: a troop column at 400 gets its heading at 430.
 */
const head = (text: string, left: number): Part =>
    put(words(text, "note", { w: 100, size: 14, align: "left" }), { left: left + 30, top: 88 });

export const heroHeads = ({ hero, loyal, troop, skill, rating }: HeroColumns): Part[] => [
    head("武将", hero + 106),
    ...(loyal ? [head("忠诚", loyal)] : []),
    head("兵种", troop),
    head("绝技", skill),
    head("战力", rating),
];

/** The window round a list of heroes, which code puts on its ground. */
export const heroWindow = (title: string, ...parts: Part[]): Part[] => [
    put(framed(950, 484, []), { left: 0, top: 46 }),
    put(board(title), { centerX: 0, top: 32 }),
    listGround(30, 117, 890, 325),
    ...parts,
    put(label("txtTip", "text", { w: 290, h: 46, size: 16, align: "left" }), { left: 30, top: 462 }),
    put(wood("btnCancel", "取消", "L", 140), { left: 325, top: 460 }),
];

/**
 * Ends the pair begun by btnCancel, which covers 325 to 465: after a gap of 20 this one covers 485
 * to 625, so the pair is centred on 475, half of the window's 950.
 */
export const heroOK = (text: string): Part => put(gold("btnOK", text, "L", 140), { left: 485, top: 460 });

/** Who he is, his troop, his skill and his rating. */
export const heroLine = ({ hero, loyal, troop, skill, rating }: HeroColumns): Part[] => [
    { is: "image", key: "CARD_png" },
    put(slot("imgMain", 34), { left: hero, top: 19 }),
    put(portrait(64, { frame: null }), { left: hero + 42, top: 4 }),
    put(label("txtName", "name", { w: 180, size: 17, align: "left" }), { left: hero + 116, top: 24 }),
    ...(loyal ? [put(label("txtLoyal", "name", { w: 60, align: "left" }), { left: loyal, top: 25 })] : []),
    put(label("txtArmy", "name", { w: 92, align: "left" }), { left: troop, top: 25 }),
    put(words("×", "note"), { left: troop + 92, top: 27 }),
    put(label("txtArmyNum", "name", { w: 40, align: "left" }), { left: troop + 108, top: 25 }),
    put(slot("imgSkill", 54), { left: skill, top: 9 }),
    put(label("txtSkill", "name", { w: 140, align: "left" }), { left: skill + 62, top: 25 }),
    put(label("txtBR", "price", { w: 110, size: 18, align: "left" }), { left: rating, top: 24 }),
];
