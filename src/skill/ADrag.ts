/*
 * Listens on the stage from the start of a drag until the finger lifts or the drag is stopped,
 * holding the touch lock meanwhile. Subclasses begin the drag and fill in the hooks for moving and
 * for lifting on the field.
 */
import { type FederatedPointerEvent, Point, type PointData } from "pixi.js";
import { BattleManager } from "../battle/BattleManager";
import { Layers } from "../core/Layers";

/** Follows a drag over the battlefield until the finger lifts; all other touches are blocked meanwhile. */
export abstract class ADrag {
    protected readonly _point = new Point();
    private dragging = false;

    protected startDrag(_point: PointData): void {
        // A second start during a drag is ignored; it would register the listeners twice.
        if (this.dragging) return;
        this.dragging = true;
        Layers.setLock(true, this);
        const { stage } = Layers;
        stage.eventMode = "static";
        stage.on("globalpointermove", this.handleMove, this);
        for (const end of ENDS) stage.on(end, this.handleUp, this);
    }

    protected handleMove(_event: FederatedPointerEvent): void {}

    protected handleUp(event: FederatedPointerEvent): void {
        // Ends the drag first, so the lock and listeners are already gone when the subclass acts
        // and it may start another drag.
        this.stop();
        // The field's bounds are tested in the battle layer's coordinates, so the pointer's global
        // position is converted first.
        BattleManager.instance.layer.obj.toLocal(event.global, undefined, this._point);
        if (this.isOnField(this._point)) this.confirmUp(this._point);
    }

    /** Lifted anywhere else, the finger cancels the drag. */
    protected isOnField({ x, y }: PointData): boolean {
        return BattleManager.instance.rect.contains(x, y);
    }

    protected confirmUp(_point: PointData): void {}

    stop(): void {
        if (!this.dragging) return;
        this.dragging = false;
        Layers.setLock(false, this);
        const { stage } = Layers;
        stage.off("globalpointermove", this.handleMove, this);
        // Pixi removes a listener only if the function and context match those it was added with.
        for (const end of ENDS) stage.off(end, this.handleUp, this);
    }

    destroy(): void {
        // Destroying during a drag must also release the lock and the stage listeners.
        this.stop();
    }
}

const ENDS = ["pointerup", "pointerupoutside"] as const;
