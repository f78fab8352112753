/*
 * Opens the announcements at a given entry and closes on any panel event. Changing tabs is settled
 * inside NoticeUI and does not come through here.
 */
import { CenterPanel } from "../core/panel/CenterPanel";
import { NoticeUI } from "./NoticeUI";

/** Announcements for all players. */
export class NoticePanel extends CenterPanel<NoticeUI> {
    protected override readonly view = NoticeUI;

    initilize(index: number): void {
        this.show();
        this._ui.showEntry(index);
    }

    override onPanel(): void {
        this.close();
    }
}
