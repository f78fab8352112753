import type { PointData } from "pixi.js";
import { MathUtils } from "../../../core/utils/MathUtils";

/** A random point around a place, more often near than far. */
export function scatterRound({ x, y }: PointData, range: number): PointData {
    const turn = (): number => (MathUtils.randomIntWithMax(0, 360) * Math.PI) / 180;
    return {
        x: x + MathUtils.randomIntWithMax(0, 0.5 * range) * Math.cos(turn()),
        y: y + MathUtils.randomIntWithMax(0, 0.25 * range) * Math.sin(turn()),
    };
}
