import type { SegmentInforVO } from "../../config/arena/SegmentInforVO";
import { Good } from "../../config/ids/Good";
import { GoodProxy } from "../good/GoodProxy";
import type { ASeason } from "./ASeason";

/** Called for each opponent found: counts a free search, or pays for another one. */
export function countSearch({ searchNum }: ASeason<SegmentInforVO>, price: number): void {
    if (price) GoodProxy.instance.useItem(Good.INGOT, price, true);
    else searchNum.add(1);
}
