import type { Counter } from "../../config/ids/Counter";
import type { Reward } from "../../config/ids/Reward";
import { row } from "../../config/row";
import { RewardUtils } from "../good/RewardUtils";
import type { RewardVO } from "../good/RewardVO";
import { MarkProxy } from "./MarkProxy";

/** Counts a deed and gives its reward; whoever asks only shows it. */
export function award(deed: Counter, reward: Reward): RewardVO[] {
    const { list } = row("reward", reward);
    MarkProxy.instance.addValue(deed);
    RewardUtils.addMulti(list, false);
    return list;
}
