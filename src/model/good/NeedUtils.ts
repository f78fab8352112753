import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Notice } from "../notify";
import { GoodProxy } from "./GoodProxy";
import type { NeedVO } from "./NeedVO";

/** Tests and pays lists of costs. */
export class NeedUtils {
    /** Whether any cost cannot be paid; `tip`: with a message about the first one that is short. */
    static isLack(list: readonly NeedVO[], tip = true): boolean {
        const short = list.find(need => need.isLack);
        if (short && tip) Notice.lackText(short.id, short.amount);
        return !!short;
    }

    static useOne(need: NeedVO, refresh = false): void {
        GoodProxy.instance.useItem(need.id, need.amount, refresh);
    }

    /** Pays all costs; false, and pays none, when one is short, after a message. */
    static pay(list: readonly NeedVO[]): boolean {
        if (NeedUtils.isLack(list)) return false;
        NeedUtils.useMulti(list);
        return true;
    }

    static useMulti(list: readonly NeedVO[], refresh = true): void {
        for (const need of list) NeedUtils.useOne(need);
        if (refresh) EventManager.dispatchEvent(EventName.REFRESH_ASSET);
    }
}
