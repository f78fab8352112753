/*
 * Describes the town's streets, the people on them, and the window that opens for one person,
 * including the popup for giving presents. A street itself is only a title board and a close
 * button; each person is a separate NPC_ITEM. The person's window keeps a greeting on top and has
 * two papers in the same place below it, one for the service and one for the rewards of
 * friendship.
 */
import { board, framed, popup, screen } from "../kit";
import { gold, image, slot, wood } from "../kitButtons";
import { card, cell, glass, heading, inset } from "../kitCells";
import { hidden, named, type Part, put, row, skin, stack } from "../kitLayout";
import { label } from "../kitText";

/** The people stand in the middle; code puts them there. */
const street = (name: string) =>
    screen(put(board(name), { centerX: 0, top: 12 }), put(image("BTN_CLOSE_png", 40, 42, "btnClose"), { right: 8, top: 8 }));

/**
 * The two streets differ only in the title on the board, so a change to their frame belongs in the
 * function above.
 */
export const TAVERN_UI = street("酒馆街");
export const MARKET_UI = street("集市街");

/**
 * Portrait, plinth and glow form groupRole, apart from the name plate, so they can change without
 * it. The glow is 170 wide at -5 and so spreads 5 beyond either side of the 160. The tag in
 * groupFeel ends at 246 + 26 = 272, which is 22 below the skin's own height of 250: leave that
 * room under each person.
 */
export const NPC_ITEM = skin(
    160,
    250,
    put(
        {
            ...named(
                "groupRole",
                stack(
                    put({ ...image("GLOW_png", 170, 190), alpha: 0.5 }, { left: -5, top: 20 }),
                    put(image("PLINTH_png", 136, 33), { left: 12, top: 186 }),
                    put(slot("imgRole", 150, 210), { left: 5, top: 0 }),
                ),
            ),
            ...{ w: 160, h: 220 },
        },
        { left: 0, top: 0 },
    ),
    put(hidden(image("IMG_ICON_LOCK_png", 44, 44, "imgLock")), { left: 58, top: 96 }),
    put(image("GLASS_png", 124, 34), { left: 18, top: 208 }),
    put(label("txtName", "bright", { w: 130, h: 34, size: 18, spacing: 1 }), { left: 15, top: 208 }),
    put(
        {
            ...named(
                "groupFeel",
                stack(
                    { is: "image", key: "GLASS_png" },
                    put(label("txtFeel", "light", { w: 76, size: 15, align: "left" }), { left: 12, top: 3 }),
                ),
            ),
            ...{ w: 84, h: 26 },
        },
        { left: 38, top: 246 },
    ),
    put(hidden(image("DOT_png", 18, 18, "imgDot")), { left: 140, top: 204 }),
);

/** The paper on which a service lays out its page: 900 x 400, clear of the frame's edge at the top and bottom. */
const sheet = (name: string, ...parts: Part[]): Part => ({
    ...named(name, stack(put(framed(900, 414, []), { left: 0, top: -8 }), ...parts)),
    ...{ w: 900, h: 400 },
});

/**
 * btnFeel and btnFunc have the same place and size, so only one of them should be visible at a
 * time: each leads to the paper that the other one leaves. The dialogue holds two lines, 2 x 26 =
 * 52 of its 60.
 */
const greeting: Part = {
    ...named(
        "groupTop",
        stack(
            put(slot("imgRole", 150, 210), { left: 44, top: 4 }),
            put({ ...card(), w: 330, h: 84 }, { left: 204, top: 24 }),
            put(label("txtDialog", "text", { w: 300, h: 60, size: 16, line: 26, align: "left" }), { left: 220, top: 36 }),
            put({ ...glass(), w: 250, h: 40 }, { left: 556, top: 16 }),
            put(label("txtFeel", "light", { w: 190, size: 16, align: "left" }), { left: 570, top: 25 }),
            put(image("ROUND 46 red noto:wrapped-gift", 46, 50, "btnGift"), { left: 784, top: 10 }),
            put(wood("btnFeel", "好感", "M", 124), { left: 556, top: 70 }),
            put(wood("btnFunc", "服务", "M", 124), { left: 556, top: 70 }),
            put(image("BTN_CLOSE_png", 40, 42, "btnClose"), { left: 908, top: 8 }),
        ),
    ),
    ...{ w: 960, h: 135 },
};

/**
 * Both papers lie at (30, 135), so they too must be shown in turn. The portrait in the greeting
 * reaches down to 4 + 210 = 214, while the paper starts at 135 - 8 = 127; the greeting therefore
 * comes first, and the papers cover its lower part.
 */
export const NPC_FUNC_UI = screen(
    put(greeting, { left: 0, top: 0 }),
    put(sheet("groupFunc"), { left: 30, top: 135 }),
    put(sheet("groupFeel", put({ ...heading("处得越熟，好处越多"), w: 300 }, { left: 50, top: 44 })), { left: 30, top: 135 }),
);

/**
 * Two columns in one row: what is needed from 18 to 118, and what it brings from 136 to 776 of the
 * 800.
 */
export const NPC_FEEL_ITEM = skin(
    800,
    46,
    put(inset(), { left: 0, top: 0, right: 0, bottom: 0 }),
    put(label("txtNeed", "name", { w: 100, align: "left" }), { left: 18, top: 12 }),
    put(label("txtDes", "name", { w: 640, align: "left" }), { left: 136, top: 12 }),
);

/** Presents at (286, 250), 144 apart; hearts fly from the buttons to the portrait. */
export const FEEL_ADD_UI = popup(
    "送礼",
    [480, 376],
    [
        put(image("GOOD_COLOR_KUANG0_png", 84, 84), { left: 282, top: 128 }),
        put(slot("imgIcon", 74), { left: 287, top: 131 }),
        put(row(image("ICON_FEEL_png", 34), label("txtCur", "name", { w: 150, align: "left", size: 24 })), { left: 388, top: 148 }),
        put(wood("btnOne", "送一件", "M", 116), { left: 353, top: 394 }),
        put(gold("btnFive", "送五件", "M", 116), { left: 489, top: 394 }),
    ],
    { close: "beside" },
);

/**
 * txtAdd is wider than the cell, and its left of -8 keeps it centred: it sticks out 8 on either
 * side. With presents 144 apart, 144 - 116 = 28 still stay free between two such texts.
 */
export const FEEL_ADD_ITEM = skin(
    100,
    130,
    put(cell(84, { num: null, label: null }), { left: 8, top: 0 }),
    put(label("txtNum", "count", { w: 70, align: "right" }), { left: 16, top: 62 }),
    put(label("txtAdd", "name", { w: 116, size: 15 }), { left: -8, top: 92 }),
);
