import type { PointData } from "pixi.js";
import { Random } from "../../engine/Random";
import { MathUtils } from "./MathUtils";

/** A spot that is a little elsewhere each time, mostly near its centre. */
export class RandCircle {
    constructor(
        private readonly centre: PointData,
        private readonly radius: number,
    ) {}

    get randPoint(): PointData {
        const distance = Random.next() * this.radius;
        const angle = Random.next() * Math.PI * MathUtils.randomDir();
        return { x: this.centre.x + distance * Math.cos(angle), y: this.centre.y + distance * Math.sin(angle) };
    }
}
