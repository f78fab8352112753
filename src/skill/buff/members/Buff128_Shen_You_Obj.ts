import { Buff132_Reduce_Phy_Obj } from "./Buff132_Reduce_Phy_Obj";

/** The grail's own layers of it. */
export class Buff128_Shen_You_Obj extends Buff132_Reduce_Phy_Obj {}
