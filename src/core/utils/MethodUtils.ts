import { BitmapText, Container, Graphics, NineSliceSprite, Sprite, Text, TilingSprite } from "pixi.js";
import { Box } from "../../engine/Box";
import { Label } from "../../engine/Label";
import { List } from "../../engine/List";
import type { MovieClip } from "../../engine/MovieClip";
import { BaseSprite } from "../panel/BaseSprite";
import { FilterUtils } from "./FilterUtils";

/** Classes whose instances are only removed, not destroyed, as late replies may still write to them. */
const PLAIN = new Set<object>(
    [Container, Sprite, Graphics, Text, BitmapText, NineSliceSprite, TilingSprite, Box, Label, List].map(type => type.prototype),
);

/** Helpers for display objects. */
export class MethodUtils {
    static drawRect(width: number, height: number, alpha = 1, colour = 0): BaseSprite {
        const sprite = new BaseSprite();
        sprite.addChild(new Graphics().rect(0, 0, width, height).fill(colour));
        sprite.alpha = alpha;
        return sprite;
    }

    static addChildArr(list: readonly Container[], container: Container): void {
        for (const child of list) container.addChild(child);
    }

    /** Children whose own class has a `destroy` are destroyed; pooled ones, which only inherit it, just leave. */
    static removeAllChildren(container: Container): void {
        while (container.children.length) {
            const child = container.children[0];
            const type = Object.getPrototypeOf(child);
            if (Object.hasOwn(type, "destroy") && !PLAIN.has(type)) child.destroy();
            child.removeFromParent();
        }
    }

    static removeMe(display: Container | null): void {
        display?.removeFromParent();
    }

    /** Shows a clip and plays it without end, or hides it. */
    static mcVisible(clip: MovieClip, on: boolean): void {
        clip.visible = on;
        if (on) clip.play();
        else clip.stop();
    }

    static imgEnabled(display: Container, on: boolean): void {
        display.eventMode = on ? "static" : "none";
        FilterUtils.gray(display, !on);
    }

    /** Sorts by y, the lower in front. Sets zIndex only when the order changes, as the renderer then rebuilds its draw lists. */
    static sortYIndex({ children }: Container): void {
        const isBehind = (child: Container, last: Container): boolean => child.y < last.y || child.zIndex < last.zIndex;
        if (children.some((child, i) => i > 0 && isBehind(child, children[i - 1]))) for (const child of children) child.zIndex = child.y;
    }

    static hideItems(list: readonly Container[]): void {
        for (const item of list) item.visible = false;
    }
}
