import { DefineData } from "../../config/DefineData";
import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { SaveMark } from "../../core/scene/SaveMark";
import { NeedUtils } from "../good/NeedUtils";
import { NeedVO } from "../good/NeedVO";
import type { HeroGameVO } from "../hero/HeroGameVO";
import { MarkProxy } from "../mark/MarkProxy";
import { PracticeProxy } from "./PracticeProxy";
import type { PracticeVO } from "./PracticeVO";

/** Up to this level an exchange is free. */
const FREE_LEVEL = 50;
const PRICE = 35;

// What the lord does on the practice ground: each deed pays and changes in one step.

/** Another place, and longer stays. */
export function enlargeGround(): boolean {
    const { isMaxLevel, level } = PracticeProxy.instance;
    if (isMaxLevel || !NeedUtils.pay(DefineData.PRACTICE_LEVEL_NEED[level - 1])) return false;
    MarkProxy.instance.addValue(Counter.PRACTICE_LEVELS);
    return true;
}

/** A hero comes to practise, or the one who is there goes. It goes on while the player is away, so it must not be lost. */
export function fillPlace(place: PracticeVO, hero: HeroGameVO | null): void {
    if (hero) place.setHero(hero);
    else place.reset();
    SaveMark.instance.willSave = true;
}

export function swapPrice(one: HeroGameVO, other: HeroGameVO): NeedVO {
    const [a, b] = [one.level.v, other.level.v];
    return new NeedVO(Good.INGOT, Math.max(a, b) <= FREE_LEVEL ? 0 : PRICE * Math.abs(a - b));
}

/** A hero who is above the other in both level and star keeps his level. */
export const canSwap = (one: HeroGameVO, other: HeroGameVO): boolean => (one.level.v - other.level.v) * (one.star.v - other.star.v) <= 0;

/** Two heroes change their levels; what their soldiers learned comes back as points. */
export function swapLevels(one: HeroGameVO, other: HeroGameVO): boolean {
    if (!canSwap(one, other) || !NeedUtils.pay([swapPrice(one, other)])) return false;
    const level = one.level.v;
    one.level.setv(other.level.v);
    other.level.setv(level);
    for (const hero of [one, other]) {
        hero.curExp.setv(0);
        hero.updateAtt();
        hero.armyVO.resetTrain();
    }
    SaveMark.instance.willSave = true;
    return true;
}
