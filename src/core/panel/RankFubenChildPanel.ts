import { BasePanel } from "./BasePanel";

/** One dungeon's tab of the ranking; it asks for its data once while the ranking is open. */
export class RankFubenChildPanel extends BasePanel {
    inited = false;

    constructor(protected readonly _parent: BasePanel) {
        super(false);
    }

    initilize(): void {}
}
