/*
 * Puts its view into the part `group` of the parent panel's view, without centring it. The
 * parent's view must exist by then, as partGroup reads it unchecked.
 */
import { BasePanel } from "./BasePanel";
import type { LayoutEUI } from "./LayoutEUI";
import { partGroup } from "./partGroup";

/** A tab of the mall. */
export class MallChildPanel<View extends LayoutEUI = LayoutEUI> extends BasePanel<View> {
    constructor(protected readonly _parent: BasePanel) {
        super(false);
    }

    protected override place(view: View): void {
        this.addUI(view);
    }

    protected addUI(view: View): void {
        this.add(view, partGroup(this._parent));
    }
}
