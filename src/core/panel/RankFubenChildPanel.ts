import { BasePanel } from "./BasePanel";
import type { LayoutEUI } from "./LayoutEUI";

/** One dungeon's tab of the ranking; it asks for its data once while the ranking is open. */
export class RankFubenChildPanel<View extends LayoutEUI = LayoutEUI> extends BasePanel<View> {
    inited = false;

    constructor(protected readonly _parent: BasePanel) {
        super(false);
    }

    initilize(): void {}
}
