import { DefineData } from "../../config/DefineData";
import { Counter } from "../../config/ids/Counter";
import { MarkProxy } from "../mark/MarkProxy";
import { SoloProxy } from "./SoloProxy";

// Fights on the ladder change two scores: that of the leaderboard, and the season's, which decides the segment.

const score = () => MarkProxy.instance.row(Counter.SOLO_SCORE);

/** A share of the points by which the opponent is ahead, but at least `least`. */
const worth = (rival: number, least: number, share: number): number =>
    Math.max(least, Math.floor((Math.trunc(rival) - score().cur.v) * share));

/** Counts a victory and returns its points; while the ladder is closed only the season's score changes. */
export function winSolo(rival: number): number {
    const [, least, , share] = DefineData.SOLO_SCORE;
    const gain = worth(rival, least.v, share.v);
    if (!SoloProxy.instance.isLockTime) score().add(gain);
    SoloProxy.instance.winNum.add(1);
    SoloProxy.instance.segScore.add(DefineData.SOLO_SEG_SCORE[0].v);
    return gain;
}

/** Counts a defeat and returns the points lost. */
export function loseSolo(rival: number): number {
    const [, , least, , share] = DefineData.SOLO_SCORE;
    const { segScore, isLockTime } = SoloProxy.instance;
    const { cur } = score();
    const loss = worth(rival, least.v, share.v);
    if (!isLockTime) cur.setv(Math.max(1, cur.v - loss));
    segScore.setv(Math.max(0, segScore.v - DefineData.SOLO_SEG_SCORE[1].v));
    return loss;
}
