/*
 * Describes the forge: a list on the left, the chosen piece above the anvil, and below it the
 * costs, the rate and the button. Places on the right follow X; where centerX is used, it counts
 * from the middle of the page, so X - 450 = 130 leads back to 580.
 */
import { gold, icon, image, slot } from "../kitButtons";
import { inset, listGround } from "../kitCells";
import { hidden, hole, named, put, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** The middle of the anvil. */
const X = 580;

/**
 * groupNeed has no size and is held by its middle, so it stays centred however many costs it gets.
 * It shares its strip with txtHint. groupMax starts hidden and lies over txtRate and btnOK, from x
 * 420 to 740; it takes their place.
 */
export const GRAIL_MAKE_UI = skin(
    900,
    400,
    listGround(40, 20, 220, 360),
    put(image("GLOW_png", 380, 220), { left: X - 190, top: -20 }),
    put(icon("game-icons:anvil:steel", 110), { left: X - 55, top: 78 }),
    put(label("txtName", "name", { w: 300, size: 20 }), { left: X - 150, top: 18 }),
    put(slot("imgIcon", 78), { left: X - 39, top: 46 }),
    put({ ...inset(), w: 520, h: 104 }, { left: X - 260, top: 168 }),
    put(label("txtHint", "name", { w: 420, size: 18, text: "左边挑一件，开炉炼造" }), { centerX: X - 450, top: 207 }),
    put(hole("groupNeed"), { centerX: X - 450, top: 180 }),
    put(label("txtRate", "name", { w: 170, size: 17, align: "left" }), { left: 466, top: 314 }),
    put(gold("btnOK", "炼造"), { left: 660, top: 300 }),
    put(
        hidden({
            ...named("groupMax", stack({ is: "image", key: "CARD_ON_png" }, words("这件宝物已经有了", "name", { size: 18 }))),
            w: 320,
            h: 60,
        }),
        { left: X - 160, top: 294 },
    ),
);

/**
 * Both cards are visible at first, and imgDown covers imgUp until code hides it. The name ends at
 * x 176, just before the tick at 182.
 */
export const GRAIL_MAKE_ITEM = skin(
    220,
    62,
    { is: "image", name: "imgUp", key: "CARD_png" },
    { is: "image", name: "imgDown", key: "CARD_ON_png" },
    put(slot("imgIcon", 46), { left: 10, top: 7 }),
    put(label("txtName", "name", { w: 112, align: "left" }), { left: 64, top: 19 }),
    put(image("CHECK_png", 28, 28, "imgTip"), { right: 10, top: 16 }),
);
