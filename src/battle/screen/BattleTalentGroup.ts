/*
 * Fills up to three slots with the lord's talents and sums up after each update whether one of
 * them can be used.
 */
import type { Container } from "pixi.js";
import { PackManager } from "../manager/PackManager";
import { BattleTalentItem } from "./BattleTalentItem";
import { SlotGroup } from "./SlotGroup";

const COUNT = 3;

/** The buttons of the lord's talents. */
export class BattleTalentGroup extends SlotGroup<BattleTalentItem> {
    /** Whether any talent is ready. */
    canRelease = false;

    constructor(x: number, y: number, gap: number, parent: Container) {
        super(COUNT, x, y, gap, parent, () => new BattleTalentItem());
        // The slice keeps a fourth talent from reaching for a slot that does not exist.
        PackManager.instance.talents.slice(0, COUNT).forEach((talent, i) => {
            this.slots[i].data = talent;
        });
    }

    override update(): void {
        super.update();
        this.canRelease = false;
        // Empty slots have no data, so isActive has to be tested first.
        for (const slot of this.slots) if (slot.isActive && slot.data!.canRelease) this.canRelease = true;
    }
}
