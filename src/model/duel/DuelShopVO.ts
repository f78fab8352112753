import type { Duel_Shop_Infor_VO } from "../../config/arena/Duel_Shop_Infor_VO";
import { OfferVO } from "../OfferVO";

/** An offer of the duel shop. */
export class DuelShopVO extends OfferVO<Duel_Shop_Infor_VO> {}
