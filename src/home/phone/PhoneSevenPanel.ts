/*
 * Shows the gifts and claims what is due. Both opening and claiming end in refresh, which takes
 * the state of button and list from the value object shared with the view.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { PhoneChildPanel } from "./PhoneChildPanel";
import { PhoneSevenUI } from "./PhoneSevenUI";

/** The gifts of the first seven days. */
export class PhoneSevenPanel extends PhoneChildPanel<PhoneSevenUI> {
    protected override readonly view = PhoneSevenUI;
    protected override readonly daily = true;

    override show(): void {
        super.show();
        this.refresh();
    }

    override onPanel({ nameType }: PanelEvent<PhoneSevenUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnGet") this.take();
    }

    private refresh(): void {
        const { vo, btnGet, scroll } = this._ui;
        // Visibility and enabling are separate: the button can be on show yet greyed out of use
        // while nothing is waiting.
        btnGet.visible = vo.visible;
        btnGet.enabled = vo.hasDot;
        scroll.refresh();
    }

    private take(): void {
        const { vo } = this._ui;
        // Asks again at the moment of the tap, so that claim runs just when something is due.
        if (!vo.hasDot) return;
        vo.claim();
        // Sent after the claim, so that listeners such as the phone's dots read the new state.
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
        this.refresh();
    }
}
