/*
 * Describes three layouts as plain data: the announcement, the popup that lists the news, and the
 * card for one entry. Nothing here reacts to input; other code finds the named parts and fills
 * them. Siblings are listed back to front, so the rays come before the band and the card ground
 * before its texts. At the foot of the card the button, the lock and the received mark share one
 * area, so that code has to choose which shows.
 */
import { popup, screen } from "../kit";
import { gold, icon, image } from "../kitButtons";
import { card, inset } from "../kitCells";
import { column, named, put, row, skin } from "../kitLayout";
import { label, words } from "../kitText";

/** Something new in town, on a banner that unrolls before turning rays. */
export const UNLOCK_SHOW_UI = screen(
    put(image("RAYS_png", 620, 620, "imgShine"), { left: 170, top: -40 }),
    put(image("BAND_png", 960, 190, "imgFlag"), { left: 0, top: 176 }),
    put(
        {
            ...named(
                "group",
                column(
                    icon("noto:old-key", 56),
                    label("txtName", "great", { w: 600, size: 34 }),
                    label("txtDes", "light", { w: 700, size: 18 }),
                ),
            ),
            w: 720,
            h: 170,
            middle: true,
        },
        { left: 120, top: 186 },
    ),
    put(words("点一下继续", "light", { size: 14 }), { centerX: 0, top: 392 }),
);

/**
 * The sunken ground needs its explicit size: an empty inset measures only its padding, 16 wide and
 * 2 * 8 - 10 = 6 high.
 */
export const UNLOCK_UI = popup(
    "新鲜事",
    [880, 430],
    [
        put({ ...inset(), w: 832, h: 354 }, { left: 64, top: 104 }),
        put(words("塔里往下赢，城里就一样样多起来。", "note"), { centerX: 0, top: 458 }),
    ],
);

/** Code puts the present at (50, 132). */
export const UNLOCK_ITEM = skin(
    180,
    330,
    card(),
    put(label("txtName", "name", { w: 160, size: 19 }), { left: 10, top: 16 }),
    put(label("txtDes", "note", { w: 164, h: 66, line: 21, size: 13 }), { left: 8, top: 50 }),
    put(image("IMG_TIP_GET_png", 110, 67, "imgGet"), { left: 35, top: 232 }),
    put({ ...named("groupUnlock", row(label("txtLock", "note", { w: 160, h: 42, size: 14 }))), w: 160, h: 42 }, { left: 10, top: 276 }),
    put(image("IMG_ICON_LOCK_png", 44, 44, "imgLock"), { left: 68, top: 230 }),
    put(gold("btnGet", "领取"), { left: 26, top: 244 }),
);
