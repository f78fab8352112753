import { Layers } from "../core/Layers";
import { BasePanel } from "../core/panel/BasePanel";
import { NoticeUI } from "./NoticeUI";

/** What is to be told to everybody. */
export class NoticePanel extends BasePanel {
    private _ui!: NoticeUI;

    initilize(index: number): void {
        this.show();
        this._ui.showEntry(index);
    }

    override layout(): void {
        super.layout();
        this._ui = new NoticeUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override onPanel(): void {
        this.close();
    }
}
