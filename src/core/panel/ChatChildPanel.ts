import type { BasePanel } from "./BasePanel";
import type { LayoutEUI } from "./LayoutEUI";
import { partGroup } from "./partGroup";
import { TweenPanel } from "./TweenPanel";

/** A tab of the chat hall. */
export class ChatChildPanel extends TweenPanel {
    constructor(protected readonly _parent: BasePanel) {
        super(false);
        this.sound_show = this.sound_close = null;
    }

    initilize(): void {}

    protected addUI(view: LayoutEUI): void {
        this.addCenter(view, partGroup(this._parent));
    }
}
