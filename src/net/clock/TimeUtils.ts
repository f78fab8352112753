/*
 * Ties the id of an ended countdown to its effect on the game. `TimeVO.add` calls `onTimeout` with
 * the rounds completed; the event goes out after the action, so its listeners find the changed
 * state.
 */
import { Countdown } from "../../config/ids/Countdown";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { DuelProxy } from "../../model/duel/DuelProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { DivineShopProxy } from "../../model/town/DivineShopProxy";
import { DivineTokenProxy } from "../../model/town/DivineTokenProxy";
import { GenProxy } from "../../model/town/GenProxy";
import { TownProxy } from "../../model/town/TownProxy";

/** What the end of each countdown does. After a long absence it may have ended several times; a new board is drawn only once. */
const ACTIONS: Record<number, (times: number) => void> = {
    // Energy grows with the rounds: a looping countdown with a maxTime of 299 that counts 900
    // seconds from 0 ends 3 times and gives 3 * timeAddNum.
    [Countdown.ENERGY]: times => LordProxy.instance.addEnergy(times * LordProxy.instance.timeAddNum.v),
    [Countdown.DIVINE_HEROES]: () => DivineTokenProxy.instance.resetList(),
    [Countdown.PROBE]: () => TownProxy.instance.resetProbe(),
    [Countdown.DIVINE_SHOP]: () => DivineShopProxy.instance.resetList(),
    [Countdown.ERRANDS]: () => GenProxy.instance.reset(),
    [Countdown.DUEL_RIVALS]: () => {
        DuelProxy.instance.list = [];
    },
    [Countdown.TROUBLE]: times => TownProxy.instance.addTrouble(times),
};

export class TimeUtils {
    static onTimeout(id: number, times: number): void {
        // An id without an entry changes nothing here, but its event is still sent.
        ACTIONS[id]?.(times);
        EventManager.dispatchEvent(EventName.REFRESH_TIME, id);
    }
}
