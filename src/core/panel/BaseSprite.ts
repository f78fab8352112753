import { Container, Point } from "pixi.js";
import { MethodUtils } from "../utils/MethodUtils";

/** A plain view without a skin. */
export class BaseSprite extends Container {
    protected readonly _location = new Point();

    setLocation(x: number, y: number): void {
        this.position.set(x, y);
    }

    /** One point for all readers: copy it to keep it. */
    get location(): Point {
        return this._location.copyFrom(this.position);
    }

    override destroy(): void {
        MethodUtils.removeAllChildren(this);
        this.removeFromParent();
    }
}
