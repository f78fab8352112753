import { Good } from "../../config/ids/Good";
import type { Divine_Shop_Infor_VO } from "../../config/town/Divine_Shop_Infor_VO";
import { ClaimVO } from "../ClaimVO";
import { GoodProxy } from "../good/GoodProxy";

/** An offer of the divination shop, to be bought once. */
export class DivineShopVO extends ClaimVO<Divine_Shop_Infor_VO> {
    override get canGet(): boolean {
        return !this.hasGet && GoodProxy.instance.getNum(Good.OMEN) >= this.baseInfo.price;
    }
}
