/*
 * Creates ten items once and reuses them for every list; enemies beyond the tenth are not shown.
 */
import type { ArgData } from "../../config/ArgData";
import type { Box } from "../../engine/Box";
import { MissionEnemyItem } from "./MissionEnemyItem";

const SHOWN = 10;

/** The first enemies of a battle, side by side. */
export class EnemyStrip {
    private readonly items: readonly MissionEnemyItem[];

    constructor(group: Box) {
        this.items = Array.from({ length: SHOWN }, () => group.addChild(new MissionEnemyItem()));
    }

    show(enemies: readonly ArgData[]): void {
        for (const [index, item] of this.items.entries()) {
            const enemy = enemies[index];
            item.visible = !!enemy;
            // Index 3 stands at x 240; an item without an enemy is hidden and moved back to 0.
            item.x = enemy ? 80 * index : 0;
            if (enemy) item.initData(enemy);
        }
    }
}
