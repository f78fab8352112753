import type { Moments } from "../../battle/role/Moments";
import { BuffObj } from "./BuffObj";

/** A buff that acts at a certain moment, such as before an attack. */
export abstract class Buff_Execute_Obj<Moment extends keyof Moments = keyof Moments> extends BuffObj {
    abstract readonly during: Moment;

    abstract execute(arg: Moments[Moment]): void;
}
