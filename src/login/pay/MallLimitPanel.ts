import type { PanelEvent } from "../../core/PanelEvent";
import type { IndentVO } from "../../model/good/IndentVO";
import { AMallTabPanel } from "./AMallTabPanel";
import { MallLimitUI } from "./MallLimitUI";

/** Packs that can be bought so often a day, a week or a month. */
export class MallLimitPanel extends AMallTabPanel {
    private _ui!: MallLimitUI;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override layout(): void {
        super.layout();
        this._ui = new MallLimitUI();
        this.addUI(this._ui);
    }

    protected refresh(): void {
        this._ui.refresh();
    }

    override onPanel({ data }: PanelEvent<IndentVO>): void {
        this.buy(data.baseInfo);
    }
}
