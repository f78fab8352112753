import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { Good } from "../../config/ids/Good";
import { DailyGoal, HonorGoal, TaskGoal, UnionGoal } from "../../config/ids/Progress";
import type { TrainVO } from "../army/TrainVO";
import { feed } from "../good/feed";
import { GoodUtils } from "../good/GoodUtils";
import { NeedUtils } from "../good/NeedUtils";
import { NeedVO } from "../good/NeedVO";
import type { FashionVO } from "../lord/FashionVO";
import type { KarmaVO } from "../lord/KarmaVO";
import { LordProxy } from "../lord/LordProxy";
import { DailyProxy } from "../task/DailyProxy";
import { HonorProxy } from "../task/HonorProxy";
import { TaskProxy } from "../task/TaskProxy";
import { UnionTaskProxy } from "../union/UnionTaskProxy";
import type { HeroGameVO } from "./HeroGameVO";
import { HeroProxy } from "./HeroProxy";

// Ways to improve a hero. Each function pays and changes him in one synchronous step; false when that is impossible.

export function raiseStar(hero: HeroGameVO): boolean {
    const { star, heroInfo } = hero;
    if (star.v >= heroInfo.maxStar || !NeedUtils.pay(heroInfo.starNeeds[star.v])) return false;
    star.add(1);
    hero.updateAtt();
    return true;
}

export function raiseOffice(hero: HeroGameVO): boolean {
    const next = hero.getOfficeInfo(hero.office.v + 1);
    if (!next || hero.br.v < next.needBR || !NeedUtils.pay(next.needArr)) return false;
    hero.office.add(1);
    hero.updateAtt();
    return true;
}

export function raiseSkill(hero: HeroGameVO, { needLevel, needVO }: { needLevel: number; needVO: NeedVO }): boolean {
    if (hero.level.v < needLevel || !NeedUtils.pay([needVO])) return false;
    hero.skillVO.level.add(1);
    TaskProxy.instance.setFinish(TaskGoal.HERO_SKILL);
    return true;
}

/** Learns the next stage of the inner force. */
export function learnViscus(hero: HeroGameVO): boolean {
    const { list, level } = hero.viscus;
    const next = list[level.v]?.baseInfo;
    if (!next || hero.level.v < next.needLevel || !NeedUtils.pay(next.needArr)) return false;
    level.add(1);
    hero.updateAtt();
    TaskProxy.instance.setFinish(TaskGoal.VISCUS);
    return true;
}

/** Uses up one experience item, and more while `wantsMore` is true; returns how many. */
export function feedHero(hero: HeroGameVO, food: GoodInforVO, wantsMore: () => boolean): number {
    const level = hero.level.v;
    const used = feed(hero, food, wantsMore);
    if (hero.level.v > level) DailyProxy.instance.addProcss(DailyGoal.HERO_LEVEL);
    return used;
}

/** Gives a present that raises his loyalty, up to the maximum. */
export function giveGift({ curLoyal, heroInfo }: HeroGameVO): boolean {
    if (curLoyal.v >= HeroProxy.instance.maxLoyal.v || !GoodUtils.checkUse(heroInfo.giveID, 1)) return false;
    HeroProxy.instance.changeLoyal(curLoyal, 1);
    HonorProxy.instance.addProcess(HonorGoal.GIFT_TO_HERO);
    return true;
}

/** Unlocks a costume without putting it on. */
export function unlockFashion({ status, baseInfo }: FashionVO): boolean {
    if (status.v || !NeedUtils.pay(baseInfo.needArr)) return false;
    status.setv(1);
    LordProxy.instance.vo.hero.getVO(baseInfo.heroID)?.updateAtt();
    HonorProxy.instance.addProcess(HonorGoal.FASHION);
    return true;
}

/** Activates a bond, which strengthens all its heroes. */
export function unlockBond(bond: KarmaVO): boolean {
    if (bond.isActive || !bond.hasAllHero || !NeedUtils.pay(bond.baseInfo.needArr)) return false;
    bond.status.setv(1);
    for (const { id } of bond.baseInfo.heroList) LordProxy.instance.vo.hero.getVO(id)?.updateAtt();
    return true;
}

/** Trains his soldiers, which costs training points besides goods. */
export function trainArmy(hero: HeroGameVO, train: TrainVO): boolean {
    const { needDot, needList } = train;
    if (needDot > hero.curDot.v || train.level.v >= train.maxLevel || !NeedUtils.pay(needList)) return false;
    hero.curDot.add(-needDot);
    train.level.add(1);
    hero.armyVO.updateAtt();
    DailyProxy.instance.addProcss(DailyGoal.TRAINING);
    HonorProxy.instance.addProcess(HonorGoal.TRAINING);
    UnionTaskProxy.instance.addProcess(UnionGoal.TRAINING);
    return true;
}

/** Resets the training and refunds the points. */
export function resetArmy(hero: HeroGameVO): boolean {
    if (!NeedUtils.pay([new NeedVO(Good.FAREWELL_MEAL, 1)])) return false;
    hero.armyVO.resetTrain();
    return true;
}
