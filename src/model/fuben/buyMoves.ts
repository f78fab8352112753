/*
 * Adds a full day's moves to those left once checkUse accepts the price: with a maximum of 30, 5
 * become 35.
 */
import { Good } from "../../config/ids/Good";
import { GoodUtils } from "../good/GoodUtils";
import type { DXC_FubenVO } from "./DXC_FubenVO";
import type { YHTX_FubenVO } from "./YHTX_FubenVO";

/** Another day's moves for premium currency. */
export function buyMoves({ curNum, maxNum, movePrice }: DXC_FubenVO | YHTX_FubenVO): boolean {
    if (!GoodUtils.checkUse(Good.INGOT, movePrice)) return false;
    curNum.add(maxNum);
    return true;
}
