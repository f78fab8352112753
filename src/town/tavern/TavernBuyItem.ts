/*
 * Shows one offer in the list and makes its buy button say whether the offer can be bought now.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { Ink } from "../../engine/inks";
import type { TavernBuyVO } from "../../model/town/TavernBuyVO";
import { ALimitItem } from "../../ui/items/ALimitItem";
import { TownText } from "../TownText";

/** An offer of the day and how many of it are left. */
export class TavernBuyItem extends ALimitItem<TavernBuyVO> {
    protected override showData(offer: TavernBuyVO): void {
        super.showData(offer);
        const { isOpen, isEmpty } = offer;
        // Being closed wins over being empty: an offer that is both reads as not for sale yet.
        this.btnBuy.text = Lang.load(!isOpen ? TownText.NOT_FOR_SALE_YET : isEmpty ? CommonText.SOLD_OUT : CommonText.BUY);
        this.btnBuy.title.textColor = isOpen && !isEmpty ? Ink.plain : Ink.accent;
    }
}
