import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { claim } from "../../model/claim";
import type { DailyBoxItem } from "./DailyBoxItem";
import { DailyUI } from "./DailyUI";
import type { WorkPanel } from "./WorkPanel";

/** The page of the day's tasks. */
export class DailyPanel extends BasePanel<DailyUI> {
    protected override readonly view = DailyUI;

    constructor(private readonly work: WorkPanel) {
        super(false);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    protected override place(): void {
        this.add(this._ui, this.work.UI.groupMain);
    }

    refresh(): void {
        this._ui.refresh();
    }

    override onPanel({ data }: PanelEvent<DailyUI, DailyBoxItem>): void {
        if (!claim(data.vo)) return;
        data.refresh();
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }
}
