/*
 * Runs the tab with the two cards: a touch either buys a card or claims its present, and a
 * per-frame update keeps the remaining time current.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { FOREVER_CARD, MONTH_CARD } from "./MallCard";
import { MallCardUI } from "./MallCardUI";
import { MallChildPanel } from "./MallChildPanel";

/** The month card and the one for ever. */
export class MallCardPanel extends MallChildPanel<MallCardUI> implements IRender {
    protected override readonly view = MallCardUI;

    override show(): void {
        super.show();
        // Only show starts the slide; a redraw after buying or claiming leaves the cards where
        // they are.
        this._ui.slide();
    }

    override layout(): void {
        super.layout();
        this.animate("always");
    }

    protected refresh(): void {
        this._ui.refresh();
    }

    update(): void {
        if (this.isOpen) this._ui.update();
    }

    override onPanel({ nameType }: PanelEvent<MallCardUI>): void {
        // The button's name holds both choices: btnBuyMonth buys MONTH_CARD, while btnGetYear
        // claims from FOREVER_CARD.
        const card = nameType.endsWith("Month") ? MONTH_CARD : FOREVER_CARD;
        if (nameType.startsWith("btnBuy")) this.buy(card.product);
        else {
            if (card.claim()) EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
            this.refresh();
        }
    }
}
