/*
 * Adds its view directly to the parent panel's view rather than to a part of it. While the parent
 * has no view, the tab is not attached anywhere.
 */
import { BasePanel } from "./BasePanel";
import type { LayoutEUI } from "./LayoutEUI";

/** A tab of the guild hall. */
export class UnionHallChildPanel<View extends LayoutEUI = LayoutEUI> extends BasePanel<View> {
    constructor(protected readonly _parent: BasePanel) {
        super(false);
    }

    initilize(): void {}

    protected override place(view: View): void {
        this.addUI(view);
    }

    protected addUI(view: View): void {
        if (this._parent.UI) this.add(view, this._parent.UI, 70, 133);
    }
}
