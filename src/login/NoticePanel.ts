import { CenterPanel } from "../core/panel/CenterPanel";
import { NoticeUI } from "./NoticeUI";

/** What is to be told to everybody. */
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
