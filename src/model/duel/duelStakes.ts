import { Counter } from "../../config/ids/Counter";
import { SevenGoal } from "../../config/ids/Progress";
import { Drop } from "../../config/ids/Reward";
import { grant } from "../good/grant";
import type { RewardVO } from "../good/RewardVO";
import { MarkProxy } from "../mark/MarkProxy";
import { SevenProxy } from "../task/SevenProxy";
import { DuelProxy } from "./DuelProxy";
import type { DuelRivalVO } from "./DuelRivalVO";

const GAIN = 40;
const LOSS = { least: 20, share: 0.3 };

/** By how many points the rival is ahead of the player. */
const ahead = ({ value }: DuelRivalVO): number => value.v - MarkProxy.instance.getValue(Counter.DUEL_SCORE);

/** The points for a victory; `left` is the share of health that the player's team has left. */
export const duelGain = (rival: DuelRivalVO, left: number): number => Math.floor(Math.max(GAIN, ahead(rival) * (1 - left) + GAIN));

export const duelLoss = (rival: DuelRivalVO): number => Math.floor(Math.max(LOSS.least, ahead(rival) * LOSS.share + LOSS.least));

/** Counts a victory and returns its points: none while the duel is closed. */
export function winDuel(rival: DuelRivalVO, left: number): number {
    const gain = DuelProxy.instance.isLockTime ? 0 : duelGain(rival, left);
    rival.status.setv(1);
    MarkProxy.instance.addValue(Counter.DUEL_WINS);
    MarkProxy.instance.row(Counter.DUEL_SCORE).cur.add(gain);
    SevenProxy.instance.addProcess(SevenGoal.DUEL_WON);
    return gain;
}

/** Counts a defeat; returns the points lost and a consolation reward. */
export function loseDuel(rival: DuelRivalVO): { loss: number; rewards: RewardVO[] } {
    const { cur } = MarkProxy.instance.row(Counter.DUEL_SCORE);
    const loss = DuelProxy.instance.isLockTime ? 0 : duelLoss(rival);
    cur.setv(Math.max(1, cur.v - loss));
    return { loss, rewards: grant(Drop.DUEL_LOST) };
}
