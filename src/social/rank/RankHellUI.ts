/*
 * Binds the common leaderboard view to the skin, rows, reward counter and text of the tower board.
 */
import { Counter } from "../../config/ids/Counter";
import { ARankUI } from "./ARankUI";
import { RankHellItem } from "./RankHellItem";
import { RankText } from "./RankText";

export class RankHellUI extends ARankUI {
    constructor() {
        super("RANK_HELL_UI", RankHellItem, Counter.HELL_RANK_REWARD, RankText.MY_HELL_RANK);
    }
}
