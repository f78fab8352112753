/** A position outside the stage. */
const AWAY = -10_000;

/**
 * Lets one touch at a time through to the game: a finger, a pen or the left mouse button. Each that began also ends, though
 * browsers keep the end to themselves when they open a menu, take the touch away or lose the focus.
 */
export class OneTouch {
    private held: PointerEvent | null = null;
    private refused: PointerEvent | null = null;
    /** The held touch was refused as a tap. */
    private isSwiping = false;

    /**
     * Listens before the renderer does. `accepts` may refuse a touch that begins; once `isSwipe` is true of its movement, it begins after
     * all, but is no tap.
     */
    constructor(
        canvas: HTMLCanvasElement,
        private readonly accepts: (event: PointerEvent) => boolean,
        private readonly isSwipe: (event: PointerEvent) => boolean,
    ) {
        const listen = (type: "pointerdown" | "pointermove" | "pointerup", passes: (event: PointerEvent) => boolean): void =>
            addEventListener(type, event => !passes(event) && event.stopImmediatePropagation(), true);
        listen("pointerdown", event => event.target !== canvas || this.begins(event));
        listen("pointermove", event => this.moves(event));
        listen("pointerup", event => this.ends(event));
        addEventListener("pointercancel", ({ pointerId }) => pointerId === this.held?.pointerId && this.release());
        addEventListener("blur", () => this.release());
        canvas.addEventListener("contextmenu", event => event.preventDefault());
    }

    private begins(event: PointerEvent): boolean {
        // a primary touch begins when there is no other: the end of the held one was never reported
        if (event.isPrimary) this.release();
        if (this.held || event.button !== 0) return false;
        this.refused = this.accepts(event) ? null : event;
        if (!this.refused) this.held = event;
        return !this.refused;
    }

    private moves(event: PointerEvent): boolean {
        const { pointerId, pointerType, buttons } = event;
        if (!(buttons & 1)) this.refused = null;
        const { refused } = this;
        if (refused && pointerId === refused.pointerId && this.isSwipe(event)) {
            this.refused = null;
            refused.target!.dispatchEvent(new PointerEvent("pointerdown", refused));
            this.isSwiping = this.held !== null;
        }
        if (!this.held) return pointerType !== "touch";
        if (pointerId !== this.held.pointerId) return false;
        if (!(buttons & 1)) this.release();
        return true;
    }

    private ends({ pointerId }: PointerEvent): boolean {
        if (pointerId !== this.held?.pointerId) return false;
        if (this.isSwiping) {
            this.isSwiping = false;
            this.release();
            return false;
        }
        this.held = null;
        return true;
    }

    /** Ends the touch outside the stage, so that there is no tap. */
    private release(): void {
        if (!this.held) return;
        const { isPrimary, pointerId, pointerType } = this.held;
        dispatchEvent(new PointerEvent("pointerup", { isPrimary, pointerId, pointerType, clientX: AWAY, clientY: AWAY }));
    }
}
