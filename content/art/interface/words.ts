/*
 * Turns short Chinese words into pictures in two styles: large ones with several outlines, and
 * small ones with a single edge. Sizes are worked out from the text length when the table is
 * built, while glyphs are looked up in `draw`, so a character the brush font lacks raises its
 * error only when that picture is drawn. The colours come from a shared set of looks, and the
 * troop skill entries get their keys from the skill ids.
 */
import { inked, letters } from "../letters";
import { gradient, group, path, rect } from "../svg";
import type { Picture, Pictures } from "./picture";

interface Look {
    fill: string[];
    ink: string;
    /**
     * Bright line between the dark ones in `word`; `call` does not use it.
     */
    glow: string;
}

const FIRE: Look = { fill: ["#fffbe0", "#ffe06a@.45", "#ff9a1e@.75", "#e8640e"], ink: "#5a0d08", glow: "#ffd75a" };
const ICE: Look = { fill: ["#ffffff", "#bff0ff@.45", "#4ab8f0@.8", "#2a7ad0"], ink: "#0c2a5a", glow: "#c8f4ff" };
const LEAF: Look = { fill: ["#fdfff0", "#d0f58a@.5", "#5cb82a"], ink: "#1f4a0a", glow: "#e8ffb0" };
const SPELL: Look = { fill: ["#ffffff", "#f0c8ff@.45", "#b45cee@.8", "#7a2ac0"], ink: "#3a0c66", glow: "#f4d8ff" };
const ASH: Look = { fill: ["#ffffff", "#d0ccc6@.5", "#8d877f"], ink: "#2e2a28", glow: "#f4f0e8" };

/** A word in brush letters: shadow, dark edge, a bright line, a dark line, the letters lit from above. */
function word(text: string, size: number, { fill, ink, glow }: Look, tilt = 0): Picture {
    // Estimated from the number of characters, not from glyph widths: four at size 60 give 235.2 +
    // 24, rounded up to 260. The extra 0.4 of the size leaves room for the outlines and a slight
    // tilt, as the picture does not grow when turned.
    const w = Math.ceil(text.length * size * 0.98 + size * 0.4);
    const h = Math.ceil(size * 1.32);
    return {
        w,
        h,
        draw: () => {
            const d = letters(text, w / 2, size * 0.98, { size });
            // A stroke lies half outside the outline, so at size 100 the three edges reach 8.5,
            // 4.75 and 2.25 units out. They must be painted widest first, or the wide one would
            // bury the others; the fill then covers the inner halves.
            const edge = (colour: string, width: number) =>
                path(d, colour, { stroke: colour, "stroke-width": size * width, "stroke-linejoin": "round" });
            return group(
                group(edge("#000", 0.16), `translate(0 ${size * 0.07})`, { opacity: 0.35 }) +
                    edge(ink, 0.17) +
                    edge(glow, 0.095) +
                    edge(ink, 0.045) +
                    path(d, gradient(fill)),
                tilt ? `rotate(${tilt} ${w / 2} ${h / 2})` : "",
            );
        },
    };
}

/** Small words that pop up over units. */
function call(text: string, look: Look): Picture {
    const size = 26;
    // Two characters give 62, four give 114. The 5 units left at each side hold the edge, which
    // reaches 2.5 out.
    const w = text.length * size + 10;
    return { w, h: 36, draw: () => inked(letters(text, w / 2, 27, { size }), look.fill, look.ink, 5) };
}

/** Names of the troop skills by id, as they appear over soldiers. */
const TROOP_SKILLS: Record<number, string> = {
    201: "群殴",
    202: "穿刺",
    203: "掠夺",
    204: "断筋",
    206: "撕裂",
    207: "突袭",
    209: "战意",
    210: "疾攻",
    213: "晕伤",
    214: "诱惑",
    215: "闪电",
};

/** The game's name, with the seal of its age. */
const logo: Picture = {
    w: 560,
    h: 170,
    // Only the markup of the word is used; its own size, 510 by 156, fits inside the logo's. The
    // seal's two letters have baselines at 62 and 62 + 28 + 4 = 94.
    draw: () =>
        word("烽烟守关", 118, FIRE).draw() +
        group(
            rect(506, 26, 40, 82, 5, "#6a0f0c") +
                rect(508, 28, 36, 78, 4, gradient(["#ee4a2c", "#a81610"])) +
                rect(511, 31, 30, 72, 3, "none", { stroke: "#ffd9a8", "stroke-width": 1.4 }) +
                path(letters("三国", 526, 62, { size: 28, upright: true, gap: 4 }), "#fff4dc"),
        ),
};

/** Pictures of words. */
export const WORDS: Pictures = {
    LOGO_png: logo,
    IMG_WORD_MISS_png: call("闪避", ICE),
    IMG_WORD_CRIT_PHY_png: call("暴击", FIRE),
    IMG_WORD_CRIT_MAG_png: call("法暴", SPELL),
    IMG_WORD_ADD_ATK_png: call("攻击提升", FIRE),
    IMG_WORD_EXTRA_HURT_png: call("额外伤害", FIRE),
    IMG_WORD_SHOWUP_png: word("援军来了", 54, FIRE),
    IMG_WORD_PO_png: word("破", 150, FIRE, -6),
    IMG_WORD_DJCZ_png: word("大将出阵", 76, FIRE),
    IMG_WORD_KAIZHAN_png: word("开战", 100, FIRE),
    IMG_WORD_SZRQZ_png: word("山贼来了", 76, FIRE),
    IMG_BIRD_PK_START_png: word("开斗", 90, LEAF),
    WORD_WIN_png: word("大获全胜", 60, FIRE),
    WORD_REWARD_png: word("收获", 56, FIRE),
    LABEL_WORD_LOSE1_png: word("胜败常事", 64, ASH),
    LABEL_WORD_LOSE2_png: word("止步于此", 64, ASH),
    ...Object.fromEntries(Object.entries(TROOP_SKILLS).map(([id, name]) => [`ARMY_SKILL_NAME${id}_png`, call(name, LEAF)])),
};
