import type { SkinNode } from "../../src/engine/Theme";
import { SCENE_HOME_UI } from "../skins/home/home";

interface Spot {
    holder: string;
    x: number;
    y: number;
}

/** Houses are sorted by depth in their group; arrows and stars are in a group above it with the same origin. */
const ABOVE: Record<string, string> = { groupMain: "groupExtra" };

/** The middle of a home screen button's upper edge, in the coordinates of the nearest group that can hold an arrow. */
export function spotOf(button: string): Spot {
    const spot = find(SCENE_HOME_UI, button);
    if (!spot) throw new Error(`the home screen has no "${button}"`);
    const { holder, x, y } = spot;
    return { holder: ABOVE[holder] ?? holder, x: Math.round(x), y: Math.round(y) };
}

/**
 * Buttons to which the arrow points from the right, and where it stands from the middle of their upper edge: the main task covers that of
 * the caves, and the others are low lines of text.
 */
const BESIDE: Record<string, [x: number, y: number]> = { btnFuben: [110, 66], btnUnlock: [117, 17], btnPhone: [75, 17] };

/** An arrow of the home screen that points at a button: group & x & y & rotation. */
export function arrowTo(button: string): string {
    const { holder, x, y } = spotOf(button);
    const beside = BESIDE[button];
    return (beside ? [holder, x + beside[0], y + beside[1], 180] : [holder, x, y - 25, 90]).join("&");
}

function find(node: SkinNode, name: string): Spot | null {
    for (const child of node.children ?? []) {
        const { left, right, top, bottom, centerX, centerY } = { ...child.at };
        const x = start((node.w ?? 960) - (child.w ?? 0), left, right, centerX);
        const y = start((node.h ?? 540) - (child.h ?? 0), top, bottom, centerY);
        const spot = child.name === name ? { holder: "", x: (child.w ?? 0) / 2, y: 0 } : find(child, name);
        if (spot) return spot.holder ? spot : { holder: node.name ?? "", x: x + spot.x, y: y + spot.y };
    }
    return null;
}

function start(room: number, before?: number, after?: number, centre = 0): number {
    return before ?? (after === undefined ? room / 2 + centre : room - after);
}
