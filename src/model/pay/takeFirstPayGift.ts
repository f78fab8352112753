import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { Hero } from "../../config/ids/Hero";
import { Reward } from "../../config/ids/Reward";
import { row } from "../../config/row";
import { StoreProxy } from "../../net/store/StoreProxy";
import { RewardUtils } from "../good/RewardUtils";
import { RewardVO } from "../good/RewardVO";
import { HeroProxy } from "../hero/HeroProxy";
import { MarkProxy } from "../mark/MarkProxy";

const STAR = 3;
/** Replacement rewards for players whose hero already has that many stars. */
const INSTEAD = [
    [Good.ZHAO_YUN_TOKEN, 50],
    [Good.HERO_SOUL, 120],
    [Good.GRAIN, 40],
    [Good.TRAIN_ORDER, 20],
];

interface Gift {
    rewards: RewardVO[];
    /** The hero is new, or gained stars. */
    hasHero: boolean;
}

/** Claims the one-time gift for the first purchase: a hero and goods. Null when it cannot be claimed. */
export function takeFirstPayGift(): Gift | null {
    if (StoreProxy.instance.store.curPay.v <= 0 || MarkProxy.instance.isFinish(Counter.FIRST_PAY_GIFT)) return null;
    MarkProxy.instance.addValue(Counter.FIRST_PAY_GIFT);
    const heroes = HeroProxy.instance;
    const hasHero = heroes.getStarNum(Hero.ZHAO_YUN) < STAR;
    if (heroes.isExist(Hero.ZHAO_YUN)) heroes.setHigherStar(Hero.ZHAO_YUN, STAR);
    else heroes.addEmploy(Hero.ZHAO_YUN, STAR);
    const rewards = [...row("reward", Reward.FIRST_PAY_GIFT).list];
    if (!hasHero) rewards.push(...INSTEAD.map(([id, amount]) => new RewardVO(id, amount)));
    RewardUtils.addMulti(rewards, false);
    return { rewards, hasHero };
}
