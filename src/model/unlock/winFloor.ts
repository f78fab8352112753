import type { HellInforVO } from "../../config/campaign/HellInforVO";
import { learn } from "../campaign/battleExp";
import { RewardUtils } from "../good/RewardUtils";
import { LordProxy } from "../lord/LordProxy";
import { HellProxy } from "./HellProxy";

/** Gives what a floor of the tower is worth, and opens the next one. */
export function winFloor({ rewardList, expList }: HellInforVO): void {
    const { teamList, cur } = HellProxy.instance;
    RewardUtils.addMulti(rewardList, false);
    learn(expList!, LordProxy.instance.vo.hero.pick(teamList));
    cur.add(1);
}
