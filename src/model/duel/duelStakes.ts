import { Counter } from "../../config/ids/Counter";
import { MarkProxy } from "../mark/MarkProxy";
import type { DuelRivalVO } from "./DuelRivalVO";

const GAIN = 40;
const LOSS = { least: 20, share: 0.3 };

/** How far the rival stands above the lord. */
const ahead = ({ value }: DuelRivalVO): number => value.v - MarkProxy.instance.getValue(Counter.DUEL_SCORE);

/** What a victory is worth; `left` is the share of his people that the lord keeps. */
export const duelGain = (rival: DuelRivalVO, left: number): number => Math.floor(Math.max(GAIN, ahead(rival) * (1 - left) + GAIN));

export const duelLoss = (rival: DuelRivalVO): number => Math.floor(Math.max(LOSS.least, ahead(rival) * LOSS.share + LOSS.least));
