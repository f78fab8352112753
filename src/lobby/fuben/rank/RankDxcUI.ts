/*
 * Gives the maze board its skin, row class and own-rank text.
 */
import { FubenText } from "../FubenText";
import { ARankBoardUI } from "./ARankBoardUI";
import { RankDxcItem } from "./RankDxcItem";

export class RankDxcUI extends ARankBoardUI {
    constructor() {
        super("RANK_DXC_UI", RankDxcItem, FubenText.MY_MAZE_RANK);
    }
}
