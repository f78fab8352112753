import type { HellInforVO } from "../../config/campaign/HellInforVO";
import { learn } from "../campaign/battleExp";
import { RewardUtils } from "../good/RewardUtils";
import { LordProxy } from "../lord/LordProxy";
import { HellProxy } from "./HellProxy";

/** Grants the rewards of a floor of the tower, and unlocks the next one. */
export function winFloor({ id, rewardList, expList }: HellInforVO): void {
    const { teamList, cur, news } = HellProxy.instance;
    RewardUtils.addMulti(rewardList, false);
    learn(expList!, LordProxy.instance.vo.hero.pick(teamList));
    cur.add(1);
    news.setv(id);
}
