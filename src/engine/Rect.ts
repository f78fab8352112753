import { Graphics } from "pixi.js";
import { Box } from "./Box";

/** A plain coloured rectangle. */
export class Rect extends Box {
    private readonly shape = new Graphics();

    constructor(
        private readonly colour: string | number,
        private readonly radius = 0,
    ) {
        super();
        this.shape.eventMode = "none";
        this.addChild(this.shape);
    }

    protected override resized(): void {
        this.shape
            .clear()
            .roundRect(0, 0, this.fixedWidth ?? 0, this.fixedHeight ?? 0, this.radius)
            .fill(this.colour);
        super.resized();
    }

    protected override natural(): number {
        return 0;
    }

    /** Otherwise the renderer's garbage collector would keep it, and with it the view around it, for a minute. */
    onLeave(): void {
        if (!this.destroyed) this.shape.context.unload();
    }
}
