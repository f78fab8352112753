/*
 * Attaches its view centred in the part `group` of the parent panel's view, so that view must
 * exist before the tab is shown. Both panel sounds are switched off.
 */
import type { BasePanel } from "./BasePanel";
import type { LayoutEUI } from "./LayoutEUI";
import { partGroup } from "./partGroup";
import { TweenPanel } from "./TweenPanel";

/** A tab of the chat hall. */
export class ChatChildPanel<View extends LayoutEUI = LayoutEUI> extends TweenPanel<View> {
    constructor(protected readonly _parent: BasePanel) {
        super(false);
        this.sound_show = this.sound_close = null;
    }

    initilize(): void {}

    protected override place(view: View): void {
        this.addUI(view);
    }

    /**
     * Kept apart from place so that a subclass can attach the view elsewhere.
     */
    protected addUI(view: View): void {
        this.addCenter(view, partGroup(this._parent));
    }
}
