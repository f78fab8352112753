import { BasePanel } from "../../core/panel/BasePanel";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { UnionHallPanel } from "./UnionHallPanel";

/** A tab of the guild hall, which requests its data from the server. */
export abstract class UnionHallChildPanel<View extends LayoutEUI = LayoutEUI, Answer = unknown> extends BasePanel<View> {
    constructor(protected readonly _parent: UnionHallPanel) {
        super(false);
    }

    /** Null without an accepted reply. */
    protected abstract fetch(): Promise<[Answer] | null>;
    protected abstract fill(answer: Answer): void;

    /** Shows what the tab has of the guild's data. */
    refreshUnion(): void {}

    initilize(): void {
        void this.open();
    }

    private async open(): Promise<void> {
        const answer = await this.fetch();
        if (!answer || !this._parent.isShown(this)) return;
        this.show();
        this.fill(answer[0]);
    }

    protected override place(view: View): void {
        this.add(view, this._parent.UI!, 70, 133);
    }
}
