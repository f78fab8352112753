/*
 * Builds the parts that stage maps share: the star bar, the title with its close button, the stars
 * and name of a stage, and the danger sign. They are pieces for the caller's own skin, not whole
 * windows. Two of them use the name groupStar and two use txtName, so a search by name has to
 * start from the right parent.
 */
import { board, titleLabel } from "./kit";
import { icon, image } from "./kitButtons";
import { bar } from "./kitCells";
import { hidden, named, type Part, put, row, stack } from "./kitLayout";
import { label } from "./kitText";

/** The progress bar of the stars; the chests stand where its fill has to reach. */
const starParts = (fill: string): Part =>
    stack(
        put({ is: "image", key: "PLAQUE_png", w: 526, h: 46 }, { left: -10, top: 24 }),
        put(image("STAR_BIG_png", 44), { left: 0, top: 8 }),
        put(label("txtStar", "count", { w: 60, size: 13 }), { left: -8, top: 47 }),
        put(bar(fill, 422, "GOLD", undefined, 20), { left: 45, top: 36 }),
    );

/**
 * In the group the bar runs from x 45 to 467, and the group adds 16 on the map, so the half mark
 * is at 45 + 211 + 16 = 272.
 */
export const starBar = (fill: string): Part => put({ ...named("groupStar", starParts(fill)), w: 510, h: 70 }, { left: 16, bottom: 8 });

/** The close button and the name of the area. */
export const mapName: Part[] = [
    put(board(titleLabel("txtName", 150)), { left: 42, top: 8 }),
    put(image("BTN_CLOSE_png", 46, 48, "btnClose"), { left: 12, top: 10 }),
];

/**
 * Neighbours overlap by 2, hence the width: at size 30 it is 3 * 30 - 4 = 86. Change the gap and
 * the 4 together. The stars have no names, only their group has.
 */
export const threeStars = (left: number, top: number, size: number): Part =>
    put(
        {
            ...named("groupStar", {
                ...row(...[0, 1, 2].map((): Part => ({ is: "image", key: "LABEL_STAR_BG_png", w: size, h: size }))),
                gap: -2,
            }),
            w: 3 * size - 4,
            h: size,
        },
        { left, top },
    );

/**
 * Starts hidden, so code has to turn imgDanger on for a stage that is too hard.
 */
export const danger = (left: number, top: number): Part => hidden(put(icon("noto:skull-and-crossbones", 26, "imgDanger"), { left, top }));

/** The name of a large stage, under it. */
export const nameBoard = (top: number): Part =>
    put(
        {
            ...named(
                "groupName",
                stack(
                    { is: "image", key: "PLAQUE_png" },
                    put(label("txtName", "bright", { w: 84, size: 15 }), { centerX: 0, centerY: -1 }),
                ),
            ),
            w: 84,
            h: 26,
        },
        { left: 5, top },
    );
