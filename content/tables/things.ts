import type { GoodInforVORow } from "../../src/config/goods/GoodInforVO";

/** Goods of one depot tab: 1 to open, 2 other things, 3 for battle. The handbook lists the first two unless they say no. */
export function things(label: 1 | 2 | 3, list: GoodInforVORow[]): GoodInforVORow[] {
    return list.map(row => ({ label, wiki: label === 3 ? 0 : 1, ...row }));
}
