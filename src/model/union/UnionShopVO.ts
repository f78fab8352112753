import type { UnionShopInforVO } from "../../config/union/UnionShopInforVO";
import { OfferVO } from "../OfferVO";

/** An offer of the union's shop. */
export class UnionShopVO extends OfferVO<UnionShopInforVO> {}
