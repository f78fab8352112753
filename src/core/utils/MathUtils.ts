import type { PointData, Rectangle } from "pixi.js";
import { Random } from "../../engine/Random";

const SCALES = [1, 10, 100, 1000, 10_000];

/** Rounding, odds and ranges on the battle ground. */
export class MathUtils {
    /** The nearest number with that many decimals, as `Number.toFixed` rounds; whole numbers come back as they are. */
    static toFixed(value: number, decimals = 1): number {
        if (Number.isInteger(value)) return value;
        const scale = SCALES[decimals];
        const scaled = value * scale;
        const size = Math.abs(scaled);
        const fromTie = Math.abs(size - Math.floor(size) - 0.5);
        // Fast path; near a tie the rounding error of the product could decide, and tiny numbers read "1e-7", without a point.
        if (fromTie > 1e-6 && size < 1e9 && Math.abs(value) >= 1e-6) return Math.round(scaled) / scale + 0;
        return String(value).includes(".") ? Number(value.toFixed(decimals)) + 0 : value;
    }

    static checkOdds(percent: number): boolean {
        return percent >= 100 || 100 * Random.next() <= percent;
    }

    static randomDir(): 1 | -1 {
        return MathUtils.checkOdds(50) ? 1 : -1;
    }

    /** In the perspective of the ground a range is an ellipse: half of it to each side, a quarter up and down. */
    static inEllipse(point: PointData, centre: PointData, range: number): boolean {
        const dx = point.x - centre.x;
        const dy = point.y - centre.y;
        return 4 * dx * dx + 16 * dy * dy <= range * range;
    }

    static inRect(point: PointData, centre: PointData, width: number, height: number): boolean {
        return Math.abs(point.x - centre.x) <= width / 2 && Math.abs(point.y - centre.y) <= height / 2;
    }

    static inCircle(point: PointData, centre: PointData, radius: number): boolean {
        const dx = point.x - centre.x;
        const dy = point.y - centre.y;
        return dx * dx + dy * dy <= radius * radius;
    }

    static randomNum(min: number, max: number): number {
        return Random.next() * (max - min) + min;
    }

    static randomIntWithMax(min: number, max: number): number {
        return Math.trunc(MathUtils.randomNum(min, max + 1));
    }

    static randRectX(rect: Pick<Rectangle, "x" | "width">): number {
        return Math.trunc(rect.x + Random.next() * rect.width);
    }

    static randRectY(rect: Pick<Rectangle, "y" | "height">): number {
        return Math.trunc(rect.y + Random.next() * rect.height);
    }
}
