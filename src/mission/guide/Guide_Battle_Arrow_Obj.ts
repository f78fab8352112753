/*
 * Chooses its town when constructed and puts the arrow half the town's height below its pivot on
 * start.
 */
import type { MissionTownItem } from "../world/MissionTownItem";
import { AGuideObj } from "./AGuideObj";

/** Points at the town to fight for next. */
export class Guide_Battle_Arrow_Obj extends AGuideObj {
    private _item: MissionTownItem | null;

    constructor(towns: readonly MissionTownItem[]) {
        super();
        // The first open town that is not complete; with none left, start shows no arrow.
        this._item = towns.find(({ vo }) => vo.isOpen && !vo.isComplete) ?? null;
    }

    override start(): void {
        const item = this._item;
        if (item) this.showArrow(item, item.pivot.x, item.pivot.y + item.height / 2, -90);
    }

    override destroy(): void {
        this._item = null;
        super.destroy();
    }
}
