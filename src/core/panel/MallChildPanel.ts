import { BasePanel } from "./BasePanel";
import type { LayoutEUI } from "./LayoutEUI";
import { partGroup } from "./partGroup";

/** A tab of the mall. */
export class MallChildPanel extends BasePanel {
    constructor(protected readonly _parent: BasePanel) {
        super(false);
    }

    protected addUI(view: LayoutEUI): void {
        this.add(view, partGroup(this._parent));
    }
}
