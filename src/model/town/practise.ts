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

/** Up to this level swapping is free. */
const FREE_LEVEL = 50;
const PRICE = 35;

// The player's actions on the practice ground. Each pays and changes the state in one synchronous step.

/** Upgrades the ground: one more place, and longer practice. */
export function enlargeGround(): boolean {
    const { isMaxLevel, level } = PracticeProxy.instance;
    if (isMaxLevel || !NeedUtils.pay(DefineData.PRACTICE_LEVEL_NEED[level - 1])) return false;
    MarkProxy.instance.addValue(Counter.PRACTICE_LEVELS);
    return true;
}

/** Puts a hero on a place, or null to free it. Marked for saving at once, as practice continues while the player is away. */
export function fillPlace(place: PracticeVO, hero: HeroGameVO | null): void {
    if (hero) place.setHero(hero);
    else place.reset();
    SaveMark.instance.willSave = true;
}

export function swapPrice(one: HeroGameVO, other: HeroGameVO): NeedVO {
    const [a, b] = [one.level.v, other.level.v];
    return new NeedVO(Good.INGOT, Math.max(a, b) <= FREE_LEVEL ? 0 : PRICE * Math.abs(a - b));
}

/** Two heroes cannot swap if one is ahead in both level and stars. */
export const canSwap = (one: HeroGameVO, other: HeroGameVO): boolean => (one.level.v - other.level.v) * (one.star.v - other.star.v) <= 0;

/** Swaps the levels of two heroes; their troops' training is reset and its points refunded. */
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
