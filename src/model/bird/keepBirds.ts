import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { DailyGoal, HonorGoal, SevenGoal, TaskGoal } from "../../config/ids/Progress";
import { Drop } from "../../config/ids/Reward";
import { SaveMark } from "../../core/scene/SaveMark";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { GoodUtils } from "../good/GoodUtils";
import { grant } from "../good/grant";
import { RewardUtils } from "../good/RewardUtils";
import type { RewardVO } from "../good/RewardVO";
import { MarkProxy } from "../mark/MarkProxy";
import { DailyProxy } from "../task/DailyProxy";
import { HonorProxy } from "../task/HonorProxy";
import { SevenProxy } from "../task/SevenProxy";
import { TaskProxy } from "../task/TaskProxy";
import { BirdProxy } from "./BirdProxy";
import { BirdUtils } from "./BirdUtils";
import type { BirdVO } from "./BirdVO";

/** Baits that make a catch certain. */
export const SURE_BAITS = 5;

// The player's actions with birds. Each pays, grants and counts in one synchronous step.

/** Chance in percent with one bait, raised by every failure. */
export const catchOdds = (): number => Math.min(100, 5 + 5 * MarkProxy.instance.getValue(Counter.FAILED_CATCHES));

export const hasRoom = (): boolean => BirdProxy.instance.list.length < BirdProxy.instance.maxNum;

/** Uses one bait, or several for a certain catch (`sure`). Null without room or bait, false when no bird was caught. */
export function catchBird(sure: boolean): BirdVO | false | null {
    if (!hasRoom() || !GoodUtils.checkUse(Good.BAIT, sure ? SURE_BAITS : 1)) return null;
    HonorProxy.instance.addProcess(HonorGoal.BIRD_CATCH);
    TaskProxy.instance.setFinish(TaskGoal.BIRD_CATCH);
    const failures = MarkProxy.instance.row(Counter.FAILED_CATCHES);
    if (!sure && !MathUtils.checkOdds(catchOdds())) {
        failures.add();
        return false;
    }
    if (!sure) failures.cur.setv(0);
    const bird = BirdUtils.create();
    BirdProxy.instance.list.push(bird);
    return bird;
}

export function raiseBird(bird: BirdVO): boolean {
    if (bird.isMaxLevel || !GoodUtils.checkUse(Good.HONEY, bird.levelNeed)) return false;
    bird.level.add(1);
    bird.updateAtt();
    TaskProxy.instance.setFinish(TaskGoal.BIRD_LEVEL);
    return true;
}

export function feedBird({ curHP, hp }: BirdVO): boolean {
    if (!GoodUtils.checkUse(Good.MILLET, 1)) return false;
    curHP.setv(hp.v);
    return true;
}

/** Cooks birds for rewards. */
export function cookBirds(birds: readonly BirdVO[]): RewardVO[] {
    const rewards: RewardVO[] = [];
    for (const bird of birds) {
        RewardUtils.concatList(bird.countCook(), rewards);
        ArrayUtils.remove(bird, BirdProxy.instance.list);
    }
    RewardUtils.addMulti(rewards, false);
    HonorProxy.instance.addProcess(HonorGoal.BIRD_COOKED);
    return rewards;
}

/** Counts the fight as lost until `endFight`, so that leaving it counts as a defeat. */
export function startFight(bird: BirdVO): void {
    SaveMark.instance.isHalfway = true;
    MarkProxy.instance.addValue(Counter.BIRD_FIGHTS);
    bird.curHP.setv(0);
}

/** Ends a fight and returns the rewards of a victory; the winner keeps the health that is left. */
export function endFight(bird: BirdVO, won: boolean, hp: number): RewardVO[] {
    SaveMark.instance.isHalfway = false;
    const winner = won ? bird : BirdProxy.instance.enemyVO;
    winner.curHP.setv(hp);
    DailyProxy.instance.addProcss(DailyGoal.BIRD_FIGHT);
    HonorProxy.instance.addProcess(won ? HonorGoal.BIRD_FIGHT_WON : HonorGoal.BIRD_FIGHT_LOST);
    if (!won) return [];
    MarkProxy.instance.addValue(Counter.BIRD_FIGHTS_WON);
    BirdProxy.instance.resetEnemy();
    SevenProxy.instance.addProcess(SevenGoal.BIRD_FIGHT_WON);
    return grant(Drop.BIRD_FIGHT);
}
