import { ARankBoardItem } from "./ARankBoardItem";

export class RankDxcItem extends ARankBoardItem {
    constructor() {
        super("RANK_DXC_ITEM", 732);
    }
}
