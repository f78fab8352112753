import { Good } from "../../config/ids/Good";
import { GoodUtils } from "../good/GoodUtils";
import type { BLC_FubenVO } from "./BLC_FubenVO";

/** Restarts the climb at the first floor for premium currency. */
export function restartClimb(climb: BLC_FubenVO): boolean {
    if (climb.leftEnterNum <= 0 || !GoodUtils.checkUse(Good.INGOT, climb.curPrice)) return false;
    climb.cur.setv(0);
    climb.curNum.add(1);
    return true;
}
