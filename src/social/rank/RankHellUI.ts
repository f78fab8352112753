import { ARankUI } from "./ARankUI";
import { RankHellItem } from "./RankHellItem";

export class RankHellUI extends ARankUI {
    constructor() {
        super("RANK_HELL_UI", RankHellItem, 45, 750);
    }
}
