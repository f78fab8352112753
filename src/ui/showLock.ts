import type { Feature } from "../config/ids/Feature";
import { FilterUtils } from "../core/utils/FilterUtils";
import type { Image } from "../engine/Image";
import { UnlockProxy } from "../model/unlock/UnlockProxy";

/** The button of a closed feature is grey and has its lock. */
export function showLock(button: Image, lock: Image, feature: Feature): void {
    lock.visible = !UnlockProxy.instance.isOpen(feature);
    FilterUtils.gray(button, lock.visible);
}
