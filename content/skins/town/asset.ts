/*
 * Lays out the currencies at the top of a scene and the windows for more energy and more gold. A
 * wallet is one named button around its purse and plus sign, so a touch on either part counts for
 * the whole. The amounts are empty labels that code fills.
 */
import type { SkinNode } from "../../../src/engine/Theme";
import { popup } from "../kit";
import { gold, image, jade } from "../kitButtons";
import { price, purse } from "../kitCells";
import { column, hole, named, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** A currency over the scene, all of which can be touched. */
const wallet = (button: string, sign: string, text: string): Part => ({
    ...named(button, stack(put(purse(sign, text, 112), { left: 0, top: 0 }), put(image("BTN_ADD_png", 26, 27), { right: 0, top: 4 }))),
    w: 126,
    h: 34,
    middle: true,
});

/**
 * The width is the sum of its parts: 3 * 126 + 2 * 8 = 394.
 */
export const ASSET_TOP_UI: SkinNode = skin(394, 34, {
    ...row(
        wallet("btnGold", "own:coin", "txtGold"),
        wallet("btnMoney", "own:ingot", "txtMoney"),
        wallet("btnEnergy", "noto:high-voltage", "txtEnergy"),
    ),
    gap: 8,
});

/**
 * Keeps the names btnEnergy and txtEnergy of the full row.
 */
export const ASSET_ENERGY_UI: SkinNode = skin(126, 34, wallet("btnEnergy", "noto:high-voltage", "txtEnergy"));

/**
 * Here btnMoney is the paid refill, not the wallet of that name.
 */
export const ENERGY_ADD_UI: SkinNode = popup("精力", "S", [
    { ...label("txtAdd", "note"), wide: true },
    {
        ...row(
            { ...column(hole("groupFree", 80, 80), words("免费", "gain", { h: 24 }), jade("btnFree", "补满 1/1", "M", 130)), gap: 8 },
            { ...column(hole("groupMoney", 80, 80), price("own:ingot", "txtNeed", 44), gold("btnMoney", "补满 1/1", "M", 130)), gap: 8 },
        ),
        gap: 50,
    },
]);

/**
 * btnBox is a picture that has to take the quick taps; the three seconds are only told here, not
 * timed.
 */
export const GOLD_ADD_UI: SkinNode = popup("摇钱箱", "M", [
    label("txtTip", "name", { w: 400 }),
    image("IMG_BOX_CLOSE_png", 160, 160, "btnBox"),
    words("开始后三秒内使劲点，掉得越多，手气越好。", "note"),
    { ...row(label("txtNeed", "name", { w: 200, align: "left" }), gold("btnStart", "开始")), gap: 20, h: 50 },
]);
