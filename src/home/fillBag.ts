import { GoodProxy } from "../model/good/GoodProxy";
import { GoodUtils } from "../model/good/GoodUtils";

/** Some of everything, without the honours that come with it. */
export function fillBag(): void {
    for (const { id, isEquip } of GoodProxy.instance.configs) {
        const good = isEquip ? null : GoodUtils.newGood(id)!;
        good?.amount.setv(1_234_567);
        if (good) GoodProxy.instance.list.push(good);
    }
}
