/*
 * Claims a chest when its button is pressed, then redraws that chest and the red dots.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { claim } from "../../model/claim";
import type { DailyBoxItem } from "./DailyBoxItem";
import { DailyUI } from "./DailyUI";
import { WorkPage } from "./WorkPage";

/** The page of the day's tasks. */
export class DailyPanel extends WorkPage<DailyUI> {
    protected override readonly view = DailyUI;

    override onPanel({ data }: PanelEvent<DailyUI, DailyBoxItem>): void {
        // The event's name is not looked at: data is taken to be the chest that sent it.
        if (!claim(data.vo)) return;
        data.refresh();
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }
}
