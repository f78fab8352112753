import type { snum } from "../../core/snum";
import { MathUtils } from "../../core/utils/MathUtils";
import { NeedUtils } from "./NeedUtils";
import type { NeedVO } from "./NeedVO";

/** Pays for a step that may fail, with a chance in percent: null when it cannot be paid, else whether it succeeded. */
export function tryStep(step: snum, price: readonly NeedVO[], chance: number): boolean | null {
    if (!NeedUtils.pay(price)) return null;
    const success = MathUtils.checkOdds(chance);
    if (success) step.add(1);
    return success;
}
