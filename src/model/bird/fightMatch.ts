import { DefineData } from "../../config/DefineData";
import { SevenGoal } from "../../config/ids/Progress";
import { SaveMark } from "../../core/scene/SaveMark";
import type { snum } from "../../core/snum";
import { MathUtils } from "../../core/utils/MathUtils";
import { SevenProxy } from "../task/SevenProxy";
import { BirdPkProxy } from "./BirdPkProxy";

interface Fighter {
    level: snum;
    hpPer: number;
}

export interface Outcome {
    /** Points won or lost. */
    points: number;
    /** The higher segment that they reach, 0 for none. */
    reached: number;
}

const [WORTH, STAKE, LEAST_GAIN, LEAST_LOSS] = [0, 1, 2, 3];
const rule = (index: number): number => DefineData.BIRD_PK_SCORE[index].v;

/** Takes the stake, which is returned with the result, so that leaving a match counts as a defeat. */
export function startMatch(): void {
    SaveMark.instance.isHalfway = true;
    BirdPkProxy.instance.score.reduce(rule(STAKE));
}

/** Counts a match of the bird arena and gives the stake back with what was won, or without what was lost. */
export function endMatch(won: boolean, hp: number, own: Fighter, enemy: Fighter): Outcome {
    SaveMark.instance.isHalfway = false;
    const { battleNum, winNum, battleBird, score, segment } = BirdPkProxy.instance;
    const worth = rule(WORTH) * Math.min(own.level.v, enemy.level.v);
    battleNum.add(1);
    if (!won) {
        const loss = Math.max(Math.ceil(enemy.hpPer * worth * 0.5), rule(LEAST_LOSS));
        score.setv(Math.max(1, score.v - loss + rule(STAKE)));
        return { points: loss, reached: 0 };
    }
    winNum.add(1);
    battleBird?.curHP.setv(hp);
    SevenProxy.instance.addProcess(SevenGoal.BIRD_ARENA_WON);
    const most = Math.max(Math.ceil((1 - own.hpPer) * worth), rule(LEAST_GAIN));
    const gain = Math.ceil(most * MathUtils.randomIntWithMax(80, 100) * 0.01);
    score.add(gain + rule(STAKE));
    const reached = BirdPkProxy.instance.countScoreSeg();
    if (reached <= segment.v) return { points: gain, reached: 0 };
    segment.setv(reached);
    return { points: gain, reached };
}
