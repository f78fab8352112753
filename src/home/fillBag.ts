import { GoodProxy } from "../model/good/GoodProxy";
import { GoodUtils } from "../model/good/GoodUtils";

/** Some of everything, without the honours that come with it. */
export function fillBag(): void {
    for (const { id, isEquip } of GoodProxy.instance.configs) {
        const good = isEquip ? null : GoodUtils.newGood(id)!;
        if (!good) continue;
        // a stack of boxes is opened at once, and each may hold a piece of gear
        good.amount.setv(good.canOpen ? 100 : 1_234_567);
        GoodProxy.instance.list.push(good);
    }
}
