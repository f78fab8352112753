import { Good } from "../../config/ids/Good";
import { GoodProxy } from "../good/GoodProxy";
import type { FubenNumVO } from "./FubenNumVO";

/** Counts an entry and takes its price, if it has one. */
export function useEntry(dungeon: FubenNumVO): void {
    if (!dungeon.isFree) GoodProxy.instance.useItem(Good.INGOT, dungeon.enterPrice, true);
    dungeon.curNum.add(1);
}
