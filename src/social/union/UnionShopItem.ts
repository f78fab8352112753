import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { Ink } from "../../engine/inks";
import type { UnionShopVO } from "../../model/union/UnionShopVO";
import { ALimitItem } from "../../ui/items/ALimitItem";

/** An offer of the guild's shop and how many of it are left this week. */
export class UnionShopItem extends ALimitItem<UnionShopVO> {
    protected override showData(offer: UnionShopVO): void {
        super.showData(offer);
        const { btnBuy } = this;
        btnBuy.text = Lang.load(offer.isEmpty ? CommonText.SOLD_OUT : CommonText.EXCHANGE);
        btnBuy.title.textColor = offer.isEmpty ? Ink.accent : Ink.plain;
        btnBuy.eventMode = offer.isEmpty ? "none" : "static";
    }
}
