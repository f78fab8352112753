import { Lang } from "../../config/Lang";
import type { TavernBuyVO } from "../../model/town/TavernBuyVO";
import { ALimitItem } from "../../ui/items/ALimitItem";

/** An offer of the day and how many of it are left. */
export class TavernBuyItem extends ALimitItem<TavernBuyVO> {
    protected override showData(offer: TavernBuyVO): void {
        super.showData(offer);
        const { isOpen, isEmpty } = offer;
        this.btnBuy.text = Lang.load(!isOpen ? 627 : isEmpty ? 276 : 275);
        this.btnBuy.title.textColor = isOpen && !isEmpty ? 0xffffff : 0xffff00;
    }
}
