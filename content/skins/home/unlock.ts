import { screen } from "../kit";
import { icon, image } from "../kitButtons";
import { column, named, put } from "../kitLayout";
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
