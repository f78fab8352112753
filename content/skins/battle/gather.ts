import { image } from "../kitButtons";
import { put, skin } from "../kitLayout";
import { digits } from "../kitText";

/** What a gatherer took, over the place. */
export const GATHER_TIP_ITEM = skin(
    60,
    36,
    put(image("ICON_WOOD_png", 26, 26, "imgIcon"), { left: 2, top: 5 }),
    put(digits("txtNum", "count", { w: 30 }), { left: 30, top: 8 }),
);
