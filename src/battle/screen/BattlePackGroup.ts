import type { Container } from "pixi.js";
import { PackManager } from "../manager/PackManager";
import { BattlePackItem } from "./BattlePackItem";
import { SlotGroup } from "./SlotGroup";

/** The buttons of the battle items that the lord took along. */
export class BattlePackGroup extends SlotGroup<BattlePackItem> {
    constructor(x: number, y: number, gap: number, parent: Container, count = 5) {
        super(count, x, y, gap, parent, () => new BattlePackItem());
        PackManager.instance.goods.slice(0, count).forEach((good, i) => {
            this.slots[i].data = good;
        });
    }
}
