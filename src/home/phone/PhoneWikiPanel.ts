import { PhoneChildPanel } from "./PhoneChildPanel";
import { PhoneWikiUI } from "./PhoneWikiUI";

/** What there is to own, whether the lord owns it or not. */
export class PhoneWikiPanel extends PhoneChildPanel {
    private _ui!: PhoneWikiUI;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override layout(): void {
        super.layout();
        this._ui = new PhoneWikiUI();
        this.add(this._ui, this.parent.UI.group);
    }

    override onPanel(): void {
        this.close();
    }
}
