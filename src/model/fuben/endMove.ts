import { Counter } from "../../config/ids/Counter";
import { HonorGoal, SevenGoal } from "../../config/ids/Progress";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { grant } from "../good/grant";
import type { RewardVO } from "../good/RewardVO";
import { MarkProxy } from "../mark/MarkProxy";
import { HonorProxy } from "../task/HonorProxy";
import { SevenProxy } from "../task/SevenProxy";
import { SeaEvent } from "./SeaEvent";
import type { YHTX_FubenVO } from "./YHTX_FubenVO";

const GIFTS: readonly number[] = [SeaEvent.WOODEN_CHEST, SeaEvent.IRON_CHEST, SeaEvent.TREASURE];

/** How many of the last cells the ship avoids. */
const MEMORY = 4;

/** Moves the ship, pays for the move and grants the reward of the cell, in one step. Wind is free, as it only carries the ship on. */
export function endMove(sea: YHTX_FubenVO, cell: number): RewardVO[] {
    const event = sea.getData(cell);
    sea.blockArr = [...sea.blockArr, sea.curPos.v].slice(-MEMORY);
    sea.curPos.setv(cell);
    if (event?.type === SeaEvent.WIND) return [];
    sea.curNum.add(-1);
    if (!event) return [];
    if (event.type === SeaEvent.VORTEX) {
        const others = sea.list.filter(({ type, index }) => type === event.type && index !== event.index);
        sea.curPos.setv(ArrayUtils.randomOne(others).index);
        sea.blockArr = [];
    }
    if (!GIFTS.includes(event.type)) return [];
    const rewards = grant(sea.getDropID(event.type));
    if (event.type === SeaEvent.TREASURE) {
        // Creates a new board, without treasures until tomorrow.
        MarkProxy.instance.addValue(Counter.SEA_TREASURES);
        HonorProxy.instance.addProcess(HonorGoal.SEA_TREASURE);
        SevenProxy.instance.addProcess(SevenGoal.SEA_TREASURE);
        sea.reset(false);
    }
    return rewards;
}
