/*
 * Lays out a leaderboard as a vertical list with a line for the player's own place and level. The
 * subclass picks the skin, the row class and the text; the list is set up once in the constructor,
 * and initilize only hands it data.
 */
import { CommonText } from "../../../config/CommonText";
import { Lang } from "../../../config/Lang";
import { ListScroller } from "../../../core/comp/ListScroller";
import { LayoutEUI } from "../../../core/panel/LayoutEUI";
import type { TextID } from "../../../core/texts";
import type { Label } from "../../../engine/Label";
import type { RankData } from "../../../net/req/rank/RankData";
import type { ARankBoardItem } from "./ARankBoardItem";

/** The places on a board, and the player's own above them. */
export abstract class ARankBoardUI extends LayoutEUI {
    declare readonly txtMine: Label;
    private readonly scroll = new ListScroller<RankData>();

    constructor(
        skin: string,
        item: new () => ARankBoardItem,
        private readonly mine: TextID,
    ) {
        super(skin);
        this.scroll.setPosition(5, 32, 720, 290);
        this.scroll.setRender(item, { kind: "vertical", gap: 5 });
        this.addChild(this.scroll);
    }

    initilize(list: RankData[], rankNum: number, level: number): void {
        this.scroll.dataList = list;
        // A place of 0 or less counts as unranked and is replaced by that word; place 7 is put in
        // as 7.
        this.txtMine.textFlow = Lang.load(this.mine, null, rankNum > 0 ? rankNum : Lang.load(CommonText.UNRANKED), level);
    }
}
