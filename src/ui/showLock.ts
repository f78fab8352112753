import type { Feature } from "../config/ids/Feature";
import { FilterUtils } from "../core/utils/FilterUtils";
import type { Image } from "../engine/Image";
import { UnlockProxy } from "../model/unlock/UnlockProxy";

/** Shows a button grey and with a lock while its feature is locked. */
export function showLock(button: Image, lock: Image, feature: Feature): void {
    lock.visible = !UnlockProxy.instance.isOpen(feature);
    FilterUtils.gray(button, lock.visible);
}
