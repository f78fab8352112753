/*
 * Sends touches into a pixi stage without a real browser event. A boundary is kept for each stage,
 * because pixi remembers in it which node was pressed and needs that at the release.
 */
import { type Container, EventBoundary, FederatedPointerEvent, updateRenderGroupTransforms } from "pixi.js";

type Touch = "pointerdown" | "pointermove" | "pointerup";

const boundaries = new WeakMap<Container, EventBoundary>();

/** A touch at a stage position; the topmost node there gets it. */
export function touch(stage: Container, type: Touch, x: number, y: number): void {
    // Hit testing relies on world transforms, which may be stale when no frame was drawn since the
    // last change.
    updateRenderGroupTransforms(stage.renderGroup, true);
    const boundary = boundaries.get(stage) ?? new EventBoundary(stage);
    boundaries.set(stage, boundary);
    const event = new FederatedPointerEvent(boundary);
    // A lifted finger holds no button down, so the mask is 0.
    const buttons = type === "pointerup" ? 0 : 1;
    Object.assign(event, { type, pointerId: 1, pointerType: "touch", button: 0, buttons, isPrimary: true, nativeEvent: {} });
    for (const point of [event.global, event.screen, event.client]) point.set(x, y);
    boundary.mapEvent(event);
}

export function tap(stage: Container, x: number, y: number): void {
    touch(stage, "pointerdown", x, y);
    touch(stage, "pointerup", x, y);
}
