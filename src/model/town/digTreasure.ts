import { DefineData } from "../../config/DefineData";
import { Counter } from "../../config/ids/Counter";
import { Good, GoodUse } from "../../config/ids/Good";
import { Drop } from "../../config/ids/Reward";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { GoodProxy } from "../good/GoodProxy";
import { GoodUtils } from "../good/GoodUtils";
import { grant } from "../good/grant";
import { NeedUtils } from "../good/NeedUtils";
import type { RewardVO } from "../good/RewardVO";
import { MarkProxy } from "../mark/MarkProxy";
import { DigProxy } from "./DigProxy";

/** The pieces of a map. */
const PIECES = 5;

// The treasure hunt. Each function pays and grants in one synchronous step.

/** Whether the player has all pieces of a map. */
export const hasMap = (): boolean => GoodProxy.instance.getType(GoodUse.MAP_PIECE).length >= PIECES;

export function startDig(): boolean {
    const pieces = GoodProxy.instance.getType(GoodUse.MAP_PIECE);
    if (pieces.length < PIECES || !NeedUtils.pay(DefineData.DIG_START_NEED)) return false;
    for (const { baseInfo } of pieces) GoodProxy.instance.useItem(baseInfo.id, 1, false);
    DigProxy.instance.start();
    return true;
}

/** The price of finishing the dig at once. */
export const digPrice = (): number => ArrayUtils.loadValue(MarkProxy.instance.getValue(Counter.DIG_SPEEDUPS), DefineData.DIG_SPEED_NEED).v;

/** Finishes the dig at once; does nothing, and is free, if it has already ended. */
export function hurryDig(): boolean {
    const { time } = DigProxy.instance;
    if (time.v <= 0 || !GoodUtils.checkUse(Good.INGOT, digPrice())) return false;
    time.setv(0);
    MarkProxy.instance.addValue(Counter.DIG_SPEEDUPS);
    return true;
}

/** Null when there is no chest to open. */
export function openChest(): RewardVO[] | null {
    if (!DigProxy.instance.hasDot) return null;
    DigProxy.instance.startNew();
    return grant(Drop.DIG);
}
