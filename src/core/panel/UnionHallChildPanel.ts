import { BasePanel } from "./BasePanel";
import type { LayoutEUI } from "./LayoutEUI";

/** A tab of the guild hall. */
export class UnionHallChildPanel extends BasePanel {
    constructor(protected readonly _parent: BasePanel) {
        super(false);
    }

    initilize(): void {}

    protected addUI(view: LayoutEUI): void {
        if (this._parent.UI) this.add(view, this._parent.UI, 70, 133);
    }
}
