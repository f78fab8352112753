/*
 * Words the level of an ambush row with WAVE_SCORE.
 */
import { FubenText } from "../FubenText";
import { ARankBoardItem } from "./ARankBoardItem";

export class RankFjzItem extends ARankBoardItem {
    constructor() {
        super("RANK_FJZ_ITEM", FubenText.WAVE_SCORE);
    }
}
