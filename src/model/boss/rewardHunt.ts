import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { Drop } from "../../config/ids/Reward";
import { GoodProxy } from "../good/GoodProxy";
import { grant } from "../good/grant";
import { RewardVO } from "../good/RewardVO";
import { MarkProxy } from "../mark/MarkProxy";
import { SheepProxy } from "./SheepProxy";

/** The most that the sheep of one hunt are worth. */
const MOST = 300;

/** Called when the server has counted a hunt for the region: marks that and grants the player's reward. */
export function rewardHunt(sheep: number): RewardVO[] {
    MarkProxy.instance.addValue(Counter.SHEEP_RESULTS);
    MarkProxy.instance.row(Counter.SHEEP_SCORE).cur.setv(sheep);
    SheepProxy.instance.rankList = null;
    const ingots = Math.min(MOST, sheep);
    GoodProxy.instance.addItem(Good.INGOT, ingots, true);
    return [...grant(Drop.SHEEP), ...(ingots > 0 ? [new RewardVO(Good.INGOT, ingots)] : [])];
}
