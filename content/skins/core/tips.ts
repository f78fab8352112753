import type { SkinNode } from "../../../src/engine/Theme";
import { image } from "../kitButtons";
import { cell } from "../kitCells";
import { type Part, put, skin } from "../kitLayout";
import { label, type TextStyleName } from "../kitText";

const W = 420;

/** A sheet in warm light that is as high as its texts: the thing and its name at the top, code puts the texts below each other. */
const tip = (head: Part[], ...texts: Part[]): SkinNode =>
    skin(
        W,
        260,
        put({ ...image("GLOW_png", 860, 620), alpha: 0.45 }, { centerX: 0, centerY: 0 }),
        { is: "image", key: "FRAME_RED_png", at: { left: -8, right: -8, top: -5, bottom: -11 } },
        ...head,
        put(image("DIVIDER_png", 340, 12), { centerX: 0, top: 116 }),
        ...texts,
    );

const name = (left = 122): Part => put(label("txtName", "name", { w: W - left - 26, size: 20, align: "left" }), { left, top: 28 });
/** One or two lines below the name. */
const facts = (part: string): Part =>
    put(label(part, "note", { w: 270, h: 44, size: 14, line: 21, align: "left", valign: "top" }), { left: 122, top: 62 });
const text = (part: string, style: TextStyleName = "text"): Part =>
    put(label(part, style, { w: 368, h: undefined, size: 15, line: 23, align: "left", valign: "top" }), { left: 26, top: 136 });
const thing = (): Part => put(cell(84, { num: null, label: null }), { left: 24, top: 24 });

export const TIP_GOOD_UI = tip([thing(), name(), facts("txtNum")], text("txtInfor"), text("txtGain", "note"));
export const TIP_EQUIP_UI = tip([thing(), name(), facts("txtExtra")], text("txtInfor"), text("txtGain", "note"));
export const TIP_GRAIL_UI = tip([thing(), name(), facts("txtExtra")], text("txtAtt"), text("txtSkillName", "price"), text("txtSkill"));
export const TIP_GRAIL_BAG_UI = tip([thing(), name(), facts("txtOwner")], text("txtAtt"), text("txtSkillName", "price"), text("txtSkill"));

/** A page that grows with its text. */
export const TIP_PAPER_UI = skin(
    600,
    170,
    { is: "image", name: "bg", key: "FRAME_RED_png", w: 600, h: 170, at: { left: 0, top: 0 } },
    put(label("txt", "text", { w: 500, h: undefined, size: 16, line: 26, align: "left", valign: "top" }), { left: 50, top: 42 }),
);

/** A few words beside what is touched; as large as they are. */
export const TIP_STRING_UI = skin(
    200,
    60,
    { is: "image", name: "bg", key: "NOTE_png", w: 200, h: 60, at: { left: 0, top: 0 } },
    put(label("txt", "light", { w: 300, h: undefined, size: 15, line: 22, align: "left", valign: "top" }), { left: 16, top: 12 }),
);
