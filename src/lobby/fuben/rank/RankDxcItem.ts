/*
 * Words the level of a maze row with MAZE_SCORE.
 */
import { FubenText } from "../FubenText";
import { ARankBoardItem } from "./ARankBoardItem";

export class RankDxcItem extends ARankBoardItem {
    constructor() {
        super("RANK_DXC_ITEM", FubenText.MAZE_SCORE);
    }
}
