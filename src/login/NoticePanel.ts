import { Layers } from "../core/Layers";
import { BasePanel } from "../core/panel/BasePanel";
import { NoticeUI } from "./NoticeUI";

/** What is to be told to everybody. */
export class NoticePanel extends BasePanel<NoticeUI> {
    protected override readonly view = NoticeUI;

    initilize(index: number): void {
        this.show();
        this._ui.showEntry(index);
    }

    protected override place(): void {
        this.addCenter(this._ui, Layers.popLayer);
    }

    override onPanel(): void {
        this.close();
    }
}
