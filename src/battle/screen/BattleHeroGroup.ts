import type { Container } from "pixi.js";
import type { BaseRole } from "../role/BaseRole";
import { BattleHeroItem } from "./BattleHeroItem";
import { SlotGroup } from "./SlotGroup";

/** The buttons of the heroes on the field. */
export class BattleHeroGroup extends SlotGroup<BattleHeroItem> {
    constructor(count: number, x: number, y: number, gap: number, parent: Container) {
        super(count, x, y, gap, parent, () => new BattleHeroItem());
        this.label = "BattleHeroGroup";
    }

    /** The hero gets the first free button; when there is none he fights without. */
    addHero(hero: BaseRole): void {
        const free = this.slots.find(slot => !slot.isActive);
        if (free) free.data = hero;
    }

    getItem(index: number): BattleHeroItem {
        return this.slots[index];
    }
}
