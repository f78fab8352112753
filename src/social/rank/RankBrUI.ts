import { ARankUI } from "./ARankUI";
import { RankBrItem } from "./RankBrItem";

export class RankBrUI extends ARankUI {
    constructor() {
        super("RANK_BR_UI", RankBrItem, 15, 409);
    }
}
