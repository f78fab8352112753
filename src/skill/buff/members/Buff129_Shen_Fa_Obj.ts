import { Buff133_Reduce_Mag_Obj } from "./Buff133_Reduce_Mag_Obj";

/** The same buff with an id of its own, so that those of a grail are counted separately. */
export class Buff129_Shen_Fa_Obj extends Buff133_Reduce_Mag_Obj {}
