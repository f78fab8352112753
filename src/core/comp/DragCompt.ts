import { type Container, type FederatedPointerEvent, Point, type Rectangle } from "pixi.js";
import { TREMBLE } from "../../engine/Touch";

/** Lets the player drag an object inside an area: the battle's camera, the knob of a slider. */
export class DragCompt {
    open_lock_posx = false;
    open_lock_posy = false;
    /** False: a drag swallows the tap event that follows it, and a tiny movement still counts as a tap. */
    open_off = true;
    /** Follow the finger when it leaves the object. */
    open_stage_move = false;

    private readonly grab = new Point();
    private readonly point = new Point();
    private _enabled = false;
    private dragging = false;
    private moved = false;
    private onMoved: (() => void) | null = null;
    private owner: unknown = null;

    /** `area` limits the object's position, in the coordinates of `space`. */
    constructor(
        readonly target: Container,
        private readonly space: Container,
        private readonly area: Rectangle,
    ) {
        if (!target.isInteractive()) target.eventMode = "static";
        this.setEnabled(true);
    }

    addMoveFunc(callback: () => void, owner: unknown = null): void {
        this.onMoved = callback;
        this.owner = owner;
    }

    get enabled(): boolean {
        return this._enabled;
    }

    /** Listens in the capture phase, so that a drag can begin on the target's children. */
    setEnabled(on: boolean): void {
        if (on === this._enabled) return;
        this._enabled = on;
        this.dragging = false;
        const { target } = this;
        const change = on ? target.addEventListener.bind(target) : target.removeEventListener.bind(target);
        change("pointerdown", this.onBegin, true);
        change("pointerup", this.onEnd, true);
        change("pointerupoutside", this.onEnd);
        change("pointertap", this.onTap, true);
        change("pointermove", this.onMove, true);
        change("globalpointermove", this.onStageMove);
    }

    /** Where the object stands between the left end of its area, 0, and the right one, 1. */
    get scaleX(): number {
        return (this.target.x - this.area.x) / this.area.width;
    }
    set scaleX(value: number) {
        this.target.x = this.area.width * value + this.area.x;
    }

    destroy(): void {
        this.setEnabled(false);
        this.onMoved = this.owner = null;
    }

    private readonly onBegin = (event: FederatedPointerEvent): void => {
        this.hold(event);
        this.dragging = true;
        this.moved = false;
    };

    private hold(event: FederatedPointerEvent): void {
        this.space.toLocal(event.global, undefined, this.grab);
        this.grab.x -= this.target.x;
        this.grab.y -= this.target.y;
    }

    private readonly onMove = (event: FederatedPointerEvent): void => {
        if (!this.open_stage_move) this.follow(event);
    };

    private readonly onStageMove = (event: FederatedPointerEvent): void => {
        if (this.open_stage_move) this.follow(event);
    };

    private follow(event: FederatedPointerEvent): void {
        if (!this.dragging) return;
        const { target, area, grab } = this;
        const { x, y } = this.space.toLocal(event.global, undefined, this.point);
        const toX = this.open_lock_posx ? target.x : Math.min(Math.max(x - grab.x, area.left), area.right);
        const toY = this.open_lock_posy ? target.y : Math.min(Math.max(y - grab.y, area.top), area.bottom);
        if (!this.moved && !this.open_off) {
            if (Math.hypot(toX - target.x, toY - target.y) < TREMBLE) return;
            this.hold(event);
            this.moved = true;
            return;
        }
        this.moved = true;
        target.position.set(toX, toY);
        this.onMoved?.call(this.owner);
    }

    private readonly onEnd = (): void => {
        this.dragging = false;
    };

    private readonly onTap = (event: FederatedPointerEvent): void => {
        if (this.moved && !this.open_off) event.stopPropagation();
        this.moved = false;
    };
}
