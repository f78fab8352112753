/*
 * Binds the common leaderboard view to the skin, rows, reward counter and text of the power board.
 */
import { Counter } from "../../config/ids/Counter";
import { ARankUI } from "./ARankUI";
import { RankBrItem } from "./RankBrItem";
import { RankText } from "./RankText";

export class RankBrUI extends ARankUI {
    constructor() {
        super("RANK_BR_UI", RankBrItem, Counter.POWER_RANK_REWARD, RankText.MY_POWER_RANK);
    }
}
