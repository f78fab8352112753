import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import type { DuelShopVO } from "../../model/duel/DuelShopVO";
import { ALimitItem } from "../../ui/items/ALimitItem";

/** An offer of the duel shop and how many of it are left. */
export class DuelShopItem extends ALimitItem<DuelShopVO> {
    constructor() {
        super();
        this.btnBuy.text = Lang.load(CommonText.EXCHANGE);
    }
}
