/*
 * Gives the ambush board its skin, row class and own-rank text.
 */
import { FubenText } from "../FubenText";
import { ARankBoardUI } from "./ARankBoardUI";
import { RankFjzItem } from "./RankFjzItem";

export class RankFjzUI extends ARankBoardUI {
    constructor() {
        super("RANK_FJZ_UI", RankFjzItem, FubenText.MY_WAVE_RANK);
    }
}
