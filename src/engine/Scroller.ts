import { type Container, type FederatedPointerEvent, type FederatedWheelEvent, Graphics } from "pixi.js";
import { Box } from "./Box";
import { Ease } from "./Ease";
import { sizeOf } from "./Place";
import { Time } from "./Time";
import { TREMBLE } from "./Touch";
import { Tween } from "./Tween";

/** A node that only draws its visible part. */
export interface Windowed extends Container {
    showWindow(x: number, y: number, width: number, height: number): void;
}

/** A clipped area with larger content that the player drags; emits "change" while it scrolls. */
export class Scroller extends Box {
    scrollPolicyH: "auto" | "off" = "auto";
    scrollPolicyV: "auto" | "off" = "auto";
    private _viewport: Container | null = null;
    private readonly window = new Graphics();
    private at = { x: 0, y: 0 };
    private grab: { x: number; y: number; atX: number; atY: number } | null = null;
    private dragged = false;
    private speed = { x: 0, y: 0, time: 0 };

    constructor() {
        super();
        super.addChild(this.window);
        this.mask = this.window;
        this.eventMode = "static";
        this.on("pointerdown", this.hold, this);
        this.on("globalpointermove", this.drag, this);
        this.on("pointerup", this.release, this);
        this.on("pointerupoutside", this.release, this);
        this.on("pointertap", this.tap, this);
        this.on("wheel", this.roll, this);
    }

    /** What scrolls. */
    get viewport(): Container | null {
        return this._viewport;
    }
    set viewport(viewport: Container | null) {
        if (this._viewport) this.removeChild(this._viewport);
        this._viewport = viewport;
        if (viewport) super.addChildAt(viewport, 0);
        this.stopAnimation();
        this.at = { x: 0, y: 0 };
        this.draw();
    }

    /** Scroll position: how far the content has moved to the left and up. */
    get scrollH(): number {
        return this.at.x;
    }
    set scrollH(x: number) {
        this.at.x = x;
        this.draw();
    }
    get scrollV(): number {
        return this.at.y;
    }
    set scrollV(y: number) {
        this.at.y = y;
        this.draw();
    }
    get maxH(): number {
        return this.scrollPolicyH === "off" ? 0 : this.room("x");
    }
    get maxV(): number {
        return this.scrollPolicyV === "off" ? 0 : this.room("y");
    }

    stopAnimation(): void {
        Tween.removeTweens(this);
    }

    /** Places the content at the scroll position; call it after the content changed its size. */
    draw(): void {
        const view = this._viewport;
        if (!view) return;
        view.position.set(-this.at.x, -this.at.y);
        (view as Partial<Windowed> & Container).showWindow?.(this.at.x, this.at.y, this.width, this.height);
        this.emit("change" as never);
    }

    /** Limits the scroll position to the content's size. */
    clamp(): void {
        this.at.x = Math.max(0, Math.min(this.at.x, this.maxH));
        this.at.y = Math.max(0, Math.min(this.at.y, this.maxV));
        this.draw();
    }

    protected override resized(): void {
        this.window.clear().rect(0, 0, this.width, this.height).fill(0xffffff);
        super.resized();
        this.clamp();
    }

    protected override natural(): number {
        return 0;
    }

    private room(axis: "x" | "y"): number {
        return this._viewport ? Math.max(0, sizeOf(this._viewport, axis) - (axis === "x" ? this.width : this.height)) : 0;
    }

    private hold(event: FederatedPointerEvent): void {
        this.stopAnimation();
        const { x, y } = this.toLocal(event.global);
        this.grab = { x, y, atX: this.at.x, atY: this.at.y };
        this.dragged = false;
        this.speed = { x: 0, y: 0, time: Time.now() };
    }

    private drag(event: FederatedPointerEvent): void {
        if (!this.grab) return;
        const { x, y } = this.toLocal(event.global);
        const far = Math.max(this.maxH ? Math.abs(x - this.grab.x) : 0, this.maxV ? Math.abs(y - this.grab.y) : 0);
        if (!this.dragged) {
            if (far < TREMBLE) return;
            this.dragged = true;
            Object.assign(this.grab, { x, y });
            if (this._viewport) this._viewport.interactiveChildren = false;
        }
        const to = { x: stretch(this.grab.atX + this.grab.x - x, this.maxH), y: stretch(this.grab.atY + this.grab.y - y, this.maxV) };
        const now = Time.now();
        const ms = Math.max(1, now - this.speed.time);
        this.speed = { x: (to.x - this.at.x) / ms, y: (to.y - this.at.y) / ms, time: now };
        this.at = to;
        this.draw();
    }

    private release(): void {
        if (!this.grab) return;
        this.grab = null;
        if (Time.now() - this.speed.time > 60) this.speed.x = this.speed.y = 0;
        this.glide("scrollH", this.at.x, this.speed.x, this.maxH);
        this.glide("scrollV", this.at.y, this.speed.y, this.maxV);
        queueMicrotask(() => this.tap());
    }

    /** Scrolls on with the speed of the drag, a little over the end and back. */
    private glide(axis: "scrollH" | "scrollV", at: number, speed: number, most: number): void {
        const end = Math.max(-40, Math.min(at + speed * 320, most + 40));
        const rest = Math.max(0, Math.min(end, most));
        const run = Tween.get<Scroller>(this);
        if (Math.abs(speed) > 0.1 && at >= 0 && at <= most)
            run.to({ [axis]: end }, Math.min(900, 250 + Math.abs(end - at) * 1.5), Ease.cubicOut);
        if (rest !== end || at !== rest) run.to({ [axis]: rest }, 250, Ease.quadOut);
    }

    /** The end of a drag is not a tap, neither on the content nor on a parent. */
    private tap(event?: FederatedPointerEvent): void {
        if (!this.dragged) return;
        event?.stopPropagation();
        this.dragged = false;
        if (this._viewport) this._viewport.interactiveChildren = true;
    }

    private roll(event: FederatedWheelEvent): void {
        this.stopAnimation();
        if (this.maxV) this.at.y += event.deltaY;
        else this.at.x += event.deltaY || event.deltaX;
        this.clamp();
    }

    onLeave(): void {
        this.grab = null;
        // Otherwise the renderer's garbage collector would keep it, and with it all content.
        if (!this.destroyed) this.window.context.unload();
    }
}

/** Beyond its ends the content moves only half as far as the finger. */
const stretch = (to: number, most: number): number => (most === 0 ? 0 : to < 0 ? to / 2 : to > most ? most + (to - most) / 2 : to);
