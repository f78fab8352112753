import type { Still } from "../atlas";
import type { Action } from "./actions";
import { crimson } from "./draw/colour";
import { INK, picture, type View } from "./draw/svg";
import type { Look } from "./look";
import { rigOf } from "./rig";

/** One clip of an atlas. */
export interface Clip {
    look: Look;
    action: Action;
    /** Stage units for one unit of the drawing. */
    size: number;
    red?: boolean;
}

/** Bounds of every figure around its ground point, with weapons, trails and capes. */
const SPACE: View = { x: -215, y: -265, w: 430, h: 315 };

/** The frames of a clip, one for each thirtieth of a second. */
export function stills(clip: Clip, density: number): Still[] {
    const scale = clip.size * density;
    const show = (time: number): Still => {
        const content = rigOf(clip.look).draw(clip.action, time, contourAt(clip.size));
        return { svg: picture(clip.red ? enemyColours(content) : content, SPACE, scale), left: SPACE.x * scale, top: SPACE.y * scale };
    };
    const times = ticks(clip);
    const shown = new Map(Array.from(new Set(times), time => [time, show(time)]));
    return times.map(time => shown.get(time)!);
}

/** The time within the action, from 0 to 1, for each thirtieth of a second. */
export function ticks({ look, action }: Clip): number[] {
    const { pictures, hold = 1, loop } = rigOf(look).timing(action);
    return Array.from({ length: pictures * hold }, (_, i) => Math.floor(i / hold) / (loop ? pictures : Math.max(1, pictures - 1)));
}

/** Width of the outline in units of the drawing: the same on the stage, whatever the figure's size. */
export const contourAt = (size: number): number => Math.round(Math.min(9, Math.max(6, 3.2 / size)) * 10) / 10;

const enemyColours = (svg: string): string =>
    svg.replace(/([#_])([0-9a-f]{6})\b/g, (whole, mark, hex) => (whole === INK ? whole : mark + crimson(`#${hex}`).slice(1)));
