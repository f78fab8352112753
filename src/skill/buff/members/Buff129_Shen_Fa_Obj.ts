import { Buff133_Reduce_Mag_Obj } from "./Buff133_Reduce_Mag_Obj";

/** The grail's own layers of it. */
export class Buff129_Shen_Fa_Obj extends Buff133_Reduce_Mag_Obj {}
