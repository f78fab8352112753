import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { GoodProxy } from "./GoodProxy";

interface Eater {
    addExp(amount: number): unknown;
}

/** Uses up one experience item, and more while there are any and `wantsMore` is true; returns how many. */
export function feed(eater: Eater, food: GoodInforVO, wantsMore: () => boolean): number {
    let used = 0;
    do {
        GoodProxy.instance.useItem(food.id, 1, false);
        eater.addExp(food.exp);
        used++;
    } while (GoodProxy.instance.getNum(food.id) > 0 && wantsMore());
    return used;
}
