import { Good } from "../../config/ids/Good";
import type { snum } from "../../core/snum";
import { GoodUtils } from "../good/GoodUtils";

/** Another day's moves for premium currency. */
export function buyMoves({ curNum, maxNum }: { curNum: snum; maxNum: number }, price: number): boolean {
    if (!GoodUtils.checkUse(Good.INGOT, price)) return false;
    curNum.add(maxNum);
    return true;
}
