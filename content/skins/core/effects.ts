import { image, slot } from "../kitButtons";
import { put, skin } from "../kitLayout";
import { label } from "../kitText";

/** A message above all windows: a toast that disappears by itself, or a notice that stays until code removes it. */
export const TIP_KUANG_UI = skin(
    600,
    80,
    put({ is: "image", name: "imgBand", key: "BAND_png", w: 600, h: 60 }, { centerX: 0, top: 10 }),
    put(label("txt", "light", { w: 500, h: 60, size: 19, line: 26 }), { left: 50, top: 10 }),
);

/** A reward; code centres icon and text together. */
export const REWARD_TEXT = skin(
    400,
    80,
    put(image("BAND_png", 400, 52), { left: 0, top: 14 }),
    put(slot("imgIcon", 44), { left: 78, top: 18 }),
    put(label("txtInfor", "light", { w: 260, size: 19, align: "left", h: 52 }), { left: 128, top: 14 }),
);

/** Over the unit that casts a skill, clear of its own name. */
export const SKILL_NAME_CLIP = skin(
    160,
    40,
    put(image("HEADING_png", 160, 30), { left: 0, top: -29 }),
    put(slot("imgIcon", 36), { left: 5, top: -34 }),
    put(label("txtName", "light", { w: 112, h: 30, size: 18, align: "left" }), { left: 46, top: -30 }),
);
