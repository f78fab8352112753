import { PhoneChildPanel } from "./PhoneChildPanel";
import { PhoneWikiUI } from "./PhoneWikiUI";

/** What there is to own, whether the lord owns it or not. */
export class PhoneWikiPanel extends PhoneChildPanel<PhoneWikiUI> {
    protected override readonly view = PhoneWikiUI;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel(): void {
        this.close();
    }
}
