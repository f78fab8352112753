/*
 * Builds the window shown before a stage and the one for sweeping it. Both are functions, as their
 * callers give some parts names of their own, while others, such as btnSD and btnEnter, are fixed.
 * stageEnter leaves the holes groupEnemy and groupDrop inside scrollers for code to fill, and
 * groupNone lies on the same spot as the drops, so only one of the two should be visible. Extra
 * parts of a caller go in ahead of the row with the buttons. stageSweep takes the names of its
 * four labels in a record, and the type demands all four.
 */
import type { SkinNode } from "../../src/engine/Theme";
import { popup, titleLabel } from "./kit";
import { gold, icon, image, knobButton, red, wood } from "./kitButtons";
import { field, heading } from "./kitCells";
import { hole, named, type Part, put, row, space, stack } from "./kitLayout";
import { label, words } from "./kitText";

/** A strip that is dragged to the side. */
const scroller = (name: string, w: number, h: number, content: Part): Part => ({
    is: "scroller",
    name,
    scroll: "horizontal",
    w,
    h,
    children: [put(content, { left: 0, top: 0 })],
});

/** The parts that the maps call each by a name of their own. */
interface EnterNames {
    /**
     * Names the frame that is dragged, 808 wide, not the row inside it. That row is groupEnemy for
     * every caller, and it is where the enemies are added.
     */
    enemies: string;
    /**
     * Names the scroller of 464 x 80 around groupDrop. The hole gets no width here, unlike the one
     * for the enemies, so its width isn't tied to a number of drops.
     */
    drops: string;
    /**
     * Names the text that explains the stars. At 23 a line, its height of 72 has room for three
     * lines (69). The pictures beside the heading are imgStar0 to imgStar2 whatever is given here.
     */
    stars: string;
}

/** What waits in a stage, and the two ways in; `none` tells that a small one has no drops. */
export const stageEnter = ({ enemies, drops, stars }: EnterNames, none: string, ...more: Part[]): SkinNode =>
    popup(
        titleLabel("txtName", 190),
        [880, 430],
        [
            put(
                {
                    ...field(
                        { ...row(heading("敌军"), space(), label("txtDanger", "loss", { w: 190, text: "险地：先打近处的" })), h: 22 },
                        scroller(enemies, 808, 108, hole("groupEnemy", 800, 108)),
                    ),
                    pad: [10, 6],
                    gap: 4,
                    w: 828,
                    h: 150,
                },
                { left: 66, top: 106 },
            ),
            put(
                {
                    ...field(
                        {
                            ...row(heading("星级"), space(), ...[0, 1, 2].map(i => image("LABEL_STAR_BG_png", 28, 28, `imgStar${i}`))),
                            h: 28,
                            gap: 2,
                        },
                        label(stars, "text", { h: 72, line: 23, align: "left" }),
                    ),
                    gap: 4,
                    w: 334,
                    h: 128,
                },
                { left: 66, top: 264 },
            ),
            put(
                {
                    ...field(
                        heading("可能掉落"),
                        stack(
                            scroller(drops, 464, 80, hole("groupDrop", undefined, 80)),
                            named("groupNone", { ...row(icon("noto:pushpin", 24), words(none, "note")), w: 456, h: 80 }),
                        ),
                    ),
                    gap: 4,
                    w: 484,
                    h: 128,
                },
                { left: 410, top: 264 },
            ),
            ...more,
            put(
                {
                    ...row(
                        icon("noto:high-voltage", 28),
                        label("txtEnergy", "price", { w: 48, align: "left", size: 18 }),
                        red("btnSD", "扫荡", "L", 128),
                        gold("btnEnter", "出战", "L", 168),
                    ),
                    gap: 10,
                },
                { right: 72, top: 410 },
            ),
        ],
        { close: "button" },
    );

/**
 * A titled box whose space under the heading stays free for what code adds. Its pad, w and h come
 * after the spread, so they win over those of field. The two boxes span 134 to 828 with 8 between
 * them, the same edges as the field below (134 + 694 = 828), so a change to one width has to be
 * taken from the other.
 */
const ground = (title: string, left: number, top: number, w: number, h: number): Part =>
    put({ ...field(heading(title), space()), pad: [8, 6], w, h }, { left, top });

/** Code lays the drops at (149, 153) and the team at (494, 162). */
export const stageSweep = (texts: Record<"amount" | "energy" | "lord" | "hero", string>): SkinNode =>
    popup("扫荡", "L", [
        ground("每次可能掉落", 134, 114, 344, 176),
        ground("扫荡队伍", 486, 114, 342, 176),
        put(words("点一下换人，武将跟着长经验。", "small"), { left: 560, top: 264 }),
        put(
            {
                ...field(row(label(texts.lord, "name", { w: 320 }), label(texts.hero, "name", { w: 320 })), {
                    ...row(
                        words("次数", "name"),
                        knobButton("btnReduce", "REDUCE"),
                        stack(image("INPUT_png", 110, 36), label(texts.amount, "name", { w: 110, h: 36, size: 18 })),
                        knobButton("btnAdd", "ADD"),
                        wood("btnAll", "全部", "S"),
                        space(30),
                        icon("noto:high-voltage", 26),
                        label(texts.energy, "name", { w: 110, size: 17, align: "left" }),
                    ),
                    h: 40,
                }),
                w: 694,
                h: 100,
            },
            { left: 134, top: 304 },
        ),
        put(red("btnSD", "开始扫荡", "L", 180), { centerX: 0, top: 426 }),
    ]);
