import { Countdown } from "../../config/ids/Countdown";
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
    [Countdown.ENERGY]: () => LordProxy.instance.addEnergy(LordProxy.instance.timeAddNum.v),
    [Countdown.DIVINE_HEROES]: () => DivineTokenProxy.instance.resetList(),
    [Countdown.PROBE]: () => TownProxy.instance.resetProbe(),
    [Countdown.DIVINE_SHOP]: () => DivineShopProxy.instance.resetList(),
    [Countdown.ERRANDS]: () => GenProxy.instance.reset(),
    [Countdown.DUEL_RIVALS]: () => {
        DuelProxy.instance.list = [];
    },
    [Countdown.TROUBLE]: () => TownProxy.instance.addTrouble(1),
};

export class TimeUtils {
    static onTimeout(id: number): void {
        ACTIONS[id]?.();
        EventManager.dispatchEvent(EventName.REFRESH_TIME, id);
    }
}
