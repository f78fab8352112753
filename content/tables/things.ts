import type { GoodInforVORow } from "../../src/config/goods/GoodInforVO";

/** Goods of a tab in the depot: 1 boxes to open, 2 other things, 3 battle items. The handbook lists the first two unless `wiki` is 0. */
export function things(label: 1 | 2 | 3, list: GoodInforVORow[]): GoodInforVORow[] {
    return list.map(row => ({ label, wiki: label === 3 ? 0 : 1, ...row }));
}
