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
/** For who has the hero with all these stars already. */
const INSTEAD = [
    [Good.ZHAO_YUN_TOKEN, 50],
    [Good.HERO_SOUL, 120],
    [Good.GRAIN, 40],
    [Good.TRAIN_ORDER, 20],
];

interface Gift {
    rewards: RewardVO[];
    /** The hero came, or rose to his stars. */
    hasHero: boolean;
}

/** Gives a hero and presents, once, to whoever has bought anything at all; null for everybody else. */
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
