import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { UnionHallChildPanel } from "../../core/panel/UnionHallChildPanel";
import type { UnionHallPanel } from "./UnionHallPanel";

/** A tab of the hall, which shows what the server tells. */
export abstract class AHallTab<UI extends LayoutEUI, Answer> extends UnionHallChildPanel<UI> {
    constructor(private readonly hall: UnionHallPanel) {
        super(hall);
    }

    /** Null when the server tells nothing. */
    protected abstract fetch(): Promise<[Answer] | null>;
    protected abstract fill(answer: Answer): void;

    override initilize(): void {
        void this.open();
    }

    private async open(): Promise<void> {
        const answer = await this.fetch();
        if (!answer || !this.hall.isShown(this)) return;
        this.show();
        this.fill(answer[0]);
    }

    protected override place(): void {
        this.addUI(this._ui);
    }
}
