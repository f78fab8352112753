import type { SkinNode } from "../../src/engine/Theme";
import { SCENE_HOME_UI } from "../skins/home/home";

interface Spot {
    holder: string;
    x: number;
    y: number;
}

/** The houses are sorted by depth; arrows lie above them, in a group with the same origin. */
const ABOVE: Record<string, string> = { groupMain: "groupExtra" };

/** An arrow of the home screen at a button: name & x & y & rotation in a group that can hold it. */
export function arrowTo(button: string): string {
    const { holder, x, y } = find(SCENE_HOME_UI, button) ?? { holder: button, x: 40, y: 0 };
    return [ABOVE[holder] ?? holder, Math.round(x), Math.round(y - 25), 90].join("&");
}

/** The nearest named group around a part, and the middle of the part's upper edge in it. */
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
