import { GameCore } from "../../core/GameCore";
import { AStarObj } from "./AStarObj";

/** Wins in time. */
export class Star01_Obj extends AStarObj {
    /** Seconds since the start. */
    time = 0;

    protected override overUpdate(): void {
        if (this.time > this.param) this.fail();
        else this.time += GameCore.DELTA;
    }
}
