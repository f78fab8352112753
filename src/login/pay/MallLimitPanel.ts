import type { PanelEvent } from "../../core/PanelEvent";
import type { IndentVO } from "../../model/good/IndentVO";
import { MallChildPanel } from "./MallChildPanel";
import { MallLimitUI } from "./MallLimitUI";

/** Packs that can be bought so often a day, a week or a month. */
export class MallLimitPanel extends MallChildPanel<MallLimitUI> {
    protected override readonly view = MallLimitUI;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    protected refresh(): void {
        this._ui.refresh();
    }

    override onPanel({ data }: PanelEvent<MallLimitUI, IndentVO>): void {
        this.buy(data.baseInfo);
    }
}
