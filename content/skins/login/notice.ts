/*
 * Holds the frames for the notices and for the choice of a server, with one entry skin for each of
 * their lists. The frames reserve the space, and the rows are put in by code at the positions
 * noted above them. The notice text has no fixed height, so it can grow beyond the 364 of its
 * scroller.
 */
import { popup } from "../kit";
import { image } from "../kitButtons";
import { card, listGround } from "../kitCells";
import { put, skin } from "../kitLayout";
import { label } from "../kitText";

/** The tabs stand at the left: (87, 85) and 75 below each other, made by code. */
export const NOTICE_UI = popup("公告", "L", [
    listGround(262, 92, 600, 372),
    put(
        {
            is: "scroller",
            name: "scroller",
            scroll: "vertical",
            w: 576,
            h: 364,
            children: [
                put(label("txtContent", "text", { w: 572, h: undefined, size: 16, line: 27, align: "left", valign: "top" }), {
                    left: 0,
                    top: 0,
                }),
            ],
        },
        { left: 274, top: 96 },
    ),
]);

/**
 * With 75 from one tab to the next, a height of 62 leaves 13 between them.
 */
export const NOTICE_ITEM = skin(
    156,
    62,
    { is: "image", name: "img", key: "COMMON_MENU_UP_png" },
    put(label("txt", "light", { w: 150, h: 60, size: 17, outline: undefined }), { left: 3, top: 0 }),
);

/** The list stands at (150, 107), 660 x 360, made by code. */
export const SERVER_UI = popup("选区", [740, 450], [listGround(150, 107, 660, 360)]);

/**
 * As wide as the list. imgKuang covers the whole card but comes before the labels, so it can't
 * hide the text.
 */
export const SERVER_ITEM = skin(
    660,
    64,
    card(),
    { ...image("CARD_ON_png", 660, 64, "imgKuang") },
    put(label("txtID", "name", { w: 80, h: 60, size: 18 }), { left: 16, top: 2 }),
    put(label("txtName", "light", { w: 240, h: 60, size: 19, outline: undefined, align: "left" }), { left: 112, top: 2 }),
    put(label("txtTime", "note", { w: 250, h: 60, align: "right" }), { right: 20, top: 2 }),
);
