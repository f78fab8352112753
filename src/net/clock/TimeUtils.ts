import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { DuelProxy } from "../../model/duel/DuelProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { DivineShopProxy } from "../../model/town/DivineShopProxy";
import { DivineTokenProxy } from "../../model/town/DivineTokenProxy";
import { GenProxy } from "../../model/town/GenProxy";
import { TownProxy } from "../../model/town/TownProxy";

/** What the end of each countdown does. */
const ACTIONS: Record<number, () => void> = {
    1: () => LordProxy.instance.addEnergy(LordProxy.instance.timeAddNum.v),
    2: () => DivineTokenProxy.instance.resetList(),
    3: () => TownProxy.instance.resetProbe(),
    4: () => DivineShopProxy.instance.resetList(),
    5: () => GenProxy.instance.reset(),
    6: () => {
        DuelProxy.instance.list = [];
    },
    7: () => TownProxy.instance.addTrouble(1),
};

export class TimeUtils {
    static onTimeout(id: number): void {
        ACTIONS[id]?.();
        EventManager.dispatchEvent(EventName.REFRESH_TIME, id);
    }
}
