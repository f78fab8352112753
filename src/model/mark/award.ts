import type { Counter } from "../../config/ids/Counter";
import type { Reward } from "../../config/ids/Reward";
import { row } from "../../config/row";
import { RewardUtils } from "../good/RewardUtils";
import type { RewardVO } from "../good/RewardVO";
import { MarkProxy } from "./MarkProxy";

/** Increments a counter and grants a reward; the caller only has to show it. */
export function award(deed: Counter, reward: Reward): RewardVO[] {
    const { list } = row("reward", reward);
    MarkProxy.instance.addValue(deed);
    RewardUtils.addMulti(list, false);
    return list;
}
