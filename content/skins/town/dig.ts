import { gold, icon, image, jade, knob } from "../kitButtons";
import { inset } from "../kitCells";
import { hidden, hole, named, type Part, put, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** Positions in code are relative to this group, which starts 20 to the left of the paper's content. */
const scene = (name: string, ...parts: Part[]): Part => put({ ...named(name, stack(...parts)), w: 860, h: 400 }, { left: 20, top: 0 });

/** Pieces from (170, 60), 110 apart; costs from (340, 200); the chest at (430, 200), the digger at (139, 30) of his ground. */
export const DIG_UI = skin(
    900,
    400,
    scene(
        "groupMain",
        put(words("五块宝图拼齐，就知道往哪儿挖", "note", { size: 15 }), { centerX: 0, top: 18 }),
        put({ ...inset(), w: 560, h: 104 }, { left: 150, top: 48 }),
        put(words("开挖还得备上", "note", { size: 15 }), { centerX: 0, top: 170 }),
        put(gold("btnOK", "开挖", "L", 150), { centerX: 0, top: 312 }),
    ),
    hidden(
        scene(
            "groupProcess",
            put({ ...image("GLOW_png", 360, 240), alpha: 0.7 }, { centerX: 0, top: 30 }),
            put(icon("noto:rock", 72), { left: 316, top: 172 }),
            put(icon("noto:rock", 52), { left: 500, top: 188 }),
            put(icon("noto:world-map", 40), { left: 552, top: 202 }),
            put(hole("groupTip", 278, 200), { centerX: 0, top: 150 }),
            put(label("txtTime", "name", { w: 320, size: 20 }), { centerX: 0, top: 262 }),
            put(image("ROUND 50 gold noto:high-voltage", 50, 54, "btnSpeed"), { left: 330, top: 312 }),
            put(label("txtSpeed", "name", { w: 180, align: "left", size: 17 }), { left: 392, top: 326 }),
        ),
    ),
    hidden(
        scene(
            "groupResult",
            put(image("GLOW_png", 420, 300), { centerX: 0, top: 50 }),
            put(words("挖着了！", "name", { size: 22 }), { centerX: 0, top: 60 }),
            put(jade("btnOpen", "开箱", "L", 150), { centerX: 0, top: 312 }),
        ),
    ),
    put(knob("btnHelp", "HELP"), { left: 836, top: 28 }),
);
