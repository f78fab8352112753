/*
 * Lays out the windows in which one piece of equipment is strengthened, raised in quality, set
 * with gems or refined, together with their list items. The trees hold no behaviour: code fills
 * them and finds their parts by name, so a name is a contract with that code. Strengthening and
 * quality share one builder, step, and differ in title, width, texts and extra labels. Parts of a
 * popup are placed on the stage, while BODY_GEM_UI and EQUIP_REFINE_UI are bare skins that bring
 * their own frame, board and way out and count from their own corner.
 */
import type { SkinNode } from "../../../src/engine/Theme";
import { actions, board, framed, popup, wayOut } from "../kit";
import { gold, icon, image, slot, wood } from "../kitButtons";
import { card, cardOn, cell, field, heading, inset, price } from "../kitCells";
import { hidden, named, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/**
 * Zero on four sides stretches a part over whatever holds it, which is the stage in step, the
 * window in openSocket and a single row in GEM_CHOOSE_ITEM.
 */
const STAGE = { left: 0, top: 0, right: 0, bottom: 0 };

/** Code puts the costs and stones at y 228; the chance and the main button stand below. At the highest level a text takes their place. */
const step = (title: string, w: number, action: string, done: string, group: string | undefined, ...parts: Part[]): SkinNode =>
    popup(
        title,
        [w, 340],
        [
            put({ ...inset(), w: w - 64, h: 104 }, { centerX: 0, top: 217 }),
            put(
                {
                    ...stack(
                        put(words("+", "price", { size: 34 }), { centerX: 1, top: 242 }),
                        put(label("txtRate", "name", { w: 260, size: 17 }), { centerX: 0, top: 332 }),
                        put(gold("btnOK", action), { centerX: 0, top: 366 }),
                    ),
                    ...(group && { name: group }),
                },
                STAGE,
            ),
            put(
                hidden({
                    ...named("groupMax", stack({ is: "image", key: "CARD_ON_png" }, words(done, "name", { size: 20 }))),
                    w: w - 64,
                    h: 104,
                }),
                { centerX: 0, top: 217 },
            ),
            ...parts,
        ],
        { close: "beside" },
    );

/**
 * Panel and final text are 560 - 64 = 496 wide. The two labels are extra parts outside groupFunc,
 * so hiding that group leaves them standing. txtLimit at 256 falls inside the panel, which runs
 * from 217 to 321, and so shares its room with the costs or the final text.
 */
export const BODY_FORGE_UI = step(
    "强化",
    560,
    "强化",
    "已经强化到顶",
    "groupFunc",
    put(label("txtLevel", "name", { w: 300, size: 20 }), { centerX: 0, top: 172 }),
    put(label("txtLimit", "loss", { w: 400, size: 17 }), { centerX: 0, top: 256 }),
);

/**
 * Without a group name the spread in step adds nothing, so the plus sign, chance and button have
 * no common name to be hidden by; txtRate and btnOK are reached by their own names. The panel is
 * 580 - 64 = 516 wide.
 */
export const BODY_QUALITY_UI = step(
    "升品",
    580,
    "升品",
    "已是最高品质",
    undefined,
    put(label("txtQuality", "name", { w: 300, size: 20 }), { centerX: 0, top: 172 }),
);

/** A socket; all of it can be touched. */
export const BODY_GEM_ITEM = skin(
    100,
    100,
    put(
        {
            ...named(
                "btnFunc",
                stack(
                    put(image("GOOD_COLOR_KUANG0_png", 76), { left: 12, top: 0 }),
                    put(image("DEPOT_ITEM_BG_png", 60), { left: 20, top: 8 }),
                    put(image("IMG_ICON_LOCK_png", 34, 34, "imgLock"), { left: 33, top: 20 }),
                    put(slot("imgIcon", 56), { left: 22, top: 10 }),
                    put({ is: "image", key: "BTN_JADE_S_png", w: 76, h: 32 }, { left: 12, top: 68 }),
                    put(label("txtFunc", "light", { w: 76, h: 28, outline: "#245409" }), { left: 12, top: 68 }),
                ),
            ),
            w: 100,
            h: 100,
            middle: true,
        },
        { left: 0, top: 0 },
    ),
);

/** A question that covers the page and blocks its buttons. */
const openSocket = (): Part =>
    put(
        hidden(
            named(
                "groupOpen",
                stack(
                    put(
                        { is: "rect", colour: "#2a100b", radius: 10, alpha: 0.6, touch: "self" },
                        { left: 10, top: 12, right: 10, bottom: 10 },
                    ),
                    put(framed(340, 260, []), { centerX: 0, top: 84 }),
                    put(label("txtTitle", "name", { w: 240, size: 19 }), { centerX: 0, top: 112 }),
                    put(image("GOOD_COLOR_KUANG0_png", 76, 76, "imgKuang"), { centerX: -60, top: 150 }),
                    put(slot("imgIcon", 58), { centerX: -60, top: 158 }),
                    put(label("txtNeed", "name", { w: 110, size: 18 }), { centerX: 46, top: 176 }),
                    put(label("txtLevel", "loss", { w: 280 }), { centerX: 0, top: 236 }),
                    put(wood("btnCancel", "取消", "L", 120), { centerX: -70, top: 268 }),
                    put(gold("btnOpen", "打孔", "L", 120), { centerX: 70, top: 268 }),
                ),
            ),
        ),
        STAGE,
    );

/**
 * The question from openSocket comes last so that it lies over the other parts once code shows it;
 * placed earlier, it would leave later parts uncovered. Its dark ground ends at 400 - 10 = 390, so
 * the way out at 414 lies below it. The panels share top 90 and height 242 and have to be changed
 * together.
 */
export const BODY_GEM_UI = skin(
    720,
    400,
    put(framed(720, 400, []), { left: 0, top: 0 }),
    put(board("宝石"), { centerX: 0, top: -14 }),
    put(label("txtLimit", "name", { w: 370 }), { left: 45, top: 54 }),
    put({ ...inset(), w: 384, h: 242 }, { left: 38, top: 90 }),
    put({ ...row(words("每次取下", "note"), price("own:coin", "txtMoney", 80)), w: 370, h: 26 }, { left: 45, top: 344 }),
    put({ ...field(), w: 252, h: 242 }, { left: 438, top: 90 }),
    put({ ...heading("孔位"), w: 200 }, { left: 450, top: 104 }),
    put(label("txtGem", "text", { w: 230, h: 180, line: 36, align: "left", valign: "top" }), { left: 454, top: 136 }),
    wayOut({ centerX: 0, top: 414 }),
    openSocket(),
);

/**
 * Panel (222 + 516 / 2) and empty notice (230 + 500 / 2) share the stage's middle, 480. groupNone
 * is not hidden here, so code has to hide it when there are gems to list.
 */
export const GEM_CHOOSE_UI = popup(
    "选择宝石",
    [590, 444],
    [
        put({ ...inset(), w: 516, h: 316 }, { left: 222, top: 108 }),
        put({ ...named("groupNone", stack(words("包里没有能镶的宝石", "note", { size: 16 }))), w: 500, h: 60 }, { left: 230, top: 230 }),
        put(gold("btnOK", "镶嵌"), { centerX: 0, top: 432 }),
    ],
    { close: "beside" },
);

/**
 * Rows are 500 wide, which leaves 8 on either side within the 516 of the window's panel. The name
 * ends at 290 and the attribute starts at 500 - 18 - 180 = 302.
 */
export const GEM_CHOOSE_ITEM = skin(
    500,
    70,
    { is: "image", key: "CARD_png" },
    put({ is: "image", name: "imgChoose", key: "CARD_ON_png" }, STAGE),
    put(image("GOOD_COLOR_KUANG0_png", 56, 56, "imgKuang"), { left: 10, top: 7 }),
    put(slot("imgIcon", 46), { left: 15, top: 11 }),
    put(label("txtName", "name", { w: 210, align: "left" }), { left: 80, top: 24 }),
    put(label("txtAtt", "gain", { w: 180, align: "right", size: 16 }), { right: 18, top: 24 }),
);

/**
 * The size stands twice, for the skin and for the cell that fills it; change both together.
 */
export const EQUIP_REFINE_ITEM = skin(80, 80, cell(80, { num: "txtNeed", label: null }));

/**
 * At 27 a line, the 136 of txtRefine hold five lines; a sixth would need a taller field too, and
 * with it a lower panel and button. The panel at 292 is left empty for code to fill.
 */
export const EQUIP_REFINE_UI = skin(
    440,
    472,
    put(framed(440, 472, []), { left: 0, top: 0 }),
    put(board("精炼"), { centerX: 0, top: -14 }),
    put({ ...field(), w: 376, h: 196 }, { left: 32, top: 54 }),
    put({ ...heading("精炼属性"), w: 200 }, { left: 44, top: 66 }),
    put(label("txtRefine", "text", { w: 344, h: 136, size: 16, line: 27, align: "left", valign: "top" }), { left: 50, top: 98 }),
    put(words("石头越好，条数越多", "note"), { centerX: 0, top: 262 }),
    put({ ...inset(), w: 316, h: 108 }, { left: 62, top: 292 }),
    put({ ...row(words("另付", "note"), price("own:ingot", "txtMoney", 70)), w: 150, h: 50 }, { left: 70, top: 406 }),
    put(gold("btnOK", "精炼"), { left: 236, top: 406 }),
    wayOut({ centerX: 0, top: 482 }),
);

/**
 * Taking the ground as an argument gives the old and the new side the same shape, so their lines
 * stand level for comparison. The text is 110 high, room for four lines of 27.
 */
const refined = (title: string, name: string, ground: typeof card): Part => ({
    ...ground({ ...heading(title), wide: true }, label(name, "text", { h: 110, size: 16, line: 27, align: "left", valign: "top" })),
    pack: "start",
    grow: 1,
    wide: true,
});

/**
 * With close set to null the window brings no close button, so the answer is given through btnKeep
 * or btnChange. The arrow is turned by a quarter to point from the old values to the new ones.
 */
export const EQUIP_REFINE_RESULT_UI = popup(
    "精炼结果",
    [560, 320],
    [
        {
            ...row(
                refined("现在的", "txtOld", card),
                { ...icon("game-icons:plain-arrow:gold", 36), rotation: -90, middle: true },
                refined("新的", "txtNew", cardOn),
            ),
            h: 170,
            wide: true,
        },
        actions(wood("btnKeep", "保留"), gold("btnChange", "换成新的")),
    ],
    { close: null },
);
