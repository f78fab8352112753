import { ColorMatrixFilter, type Container } from "pixi.js";
import { setFx } from "../../engine/fx";
import { GlowFilter } from "./GlowFilter";

/** Colours over display objects. */
export class FilterUtils {
    static gray(display: Container, on: boolean): void {
        setFx(display, 0, on ? 1 : 0);
    }

    static newGlowFilter(colour: number, blurX = 5, blurY = 5, strength = 1): GlowFilter {
        return new GlowFilter(colour, blurX, blurY, strength);
    }

    /** Adds to red, green and blue (each up to 255) and multiplies the opacity. */
    static newColorFilter(red: number, green: number, blue: number, alpha = 1): ColorMatrixFilter {
        const filter = new ColorMatrixFilter();
        filter.matrix = [1, 0, 0, 0, red / 255, 0, 1, 0, 0, green / 255, 0, 0, 1, 0, blue / 255, 0, 0, 0, alpha, 0];
        return filter;
    }
}
