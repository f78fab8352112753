/*
 * Creates a fixed number of slots side by side and passes updates on to the active ones.
 * Subclasses choose the kind of slot through `newSlot`.
 */
import type { Container } from "pixi.js";
import { Box } from "../../engine/Box";
import { place } from "../../engine/Place";
import type { SkillPutItem } from "../../skill/SkillPutItem";

/** A row of skill buttons in a bar of the battle. */
export abstract class SlotGroup<Slot extends SkillPutItem> extends Box {
    protected readonly slots: readonly Slot[];

    /**
     * `newSlot` has to return a new object on every call, because a display object can have only
     * one parent.
     */
    constructor(count: number, x: number, y: number, gap: number, parent: Container, newSlot: () => Slot) {
        super();
        this.position.set(x, y);
        this.slots = Array.from({ length: count }, (_, i) => {
            const slot = this.addChild(newSlot());
            // `gap` counts from left edge to left edge: with 90 the third slot starts at 180.
            place(slot, { left: i * gap, top: 0, middle: true });
            return slot;
        });
        parent.addChild(this);
    }

    update(): void {
        for (const slot of this.slots) if (slot.isActive) slot.update();
    }
}
