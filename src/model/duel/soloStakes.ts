import { DefineData } from "../../config/DefineData";
import { Counter } from "../../config/ids/Counter";
import { MarkProxy } from "../mark/MarkProxy";
import { SoloProxy } from "./SoloProxy";

// A fight on the ladder moves the lord's place, and the season's score, which decides his segment.

const score = () => MarkProxy.instance.row(Counter.SOLO_SCORE);

/** A share of how far the opponent stands above the lord, but something in any case. */
const worth = (rival: number, least: number, share: number): number =>
    Math.max(least, Math.floor((Math.trunc(rival) - score().cur.v) * share));

/** Counts a victory and gives what it is worth; while the ladder rests only the season counts. */
export function winSolo(rival: number): number {
    const [, least, , share] = DefineData.SOLO_SCORE;
    const gain = worth(rival, least.v, share.v);
    if (!SoloProxy.instance.isLockTime) score().add(gain);
    SoloProxy.instance.winNum.add(1);
    SoloProxy.instance.segScore.add(DefineData.SOLO_SEG_SCORE[0].v);
    return gain;
}

/** Counts a defeat and gives what it costs. */
export function loseSolo(rival: number): number {
    const [, , least, , share] = DefineData.SOLO_SCORE;
    const { segScore, isLockTime } = SoloProxy.instance;
    const { cur } = score();
    const loss = worth(rival, least.v, share.v);
    if (!isLockTime) cur.setv(Math.max(1, cur.v - loss));
    segScore.setv(Math.max(0, segScore.v - DefineData.SOLO_SEG_SCORE[1].v));
    return loss;
}
