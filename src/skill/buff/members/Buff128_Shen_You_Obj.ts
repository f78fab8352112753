import { Buff132_Reduce_Phy_Obj } from "./Buff132_Reduce_Phy_Obj";

/** The same buff with an id of its own, so that those of a grail are counted separately. */
export class Buff128_Shen_You_Obj extends Buff132_Reduce_Phy_Obj {}
