/*
 * Joins the ambush board's id and view to the player's progress there.
 */
import { Board } from "../../../config/ids/Board";
import { Dungeon } from "../../../config/ids/Dungeon";
import { FubenProxy } from "../../../model/fuben/FubenProxy";
import { RankFjzUI } from "./RankFjzUI";
import { RankFubenChildPanel } from "./RankFubenChildPanel";
import type { RankFubenPanel } from "./RankFubenPanel";

/** The board of the ambush. */
export class RankFjzPanel extends RankFubenChildPanel {
    protected override readonly view = RankFjzUI;

    constructor(parent: RankFubenPanel) {
        super(parent, Board.FJZ);
    }

    protected get level(): number {
        // The current level isn't cleared yet, so it doesn't count: at 1 the result is 0, and at 9
        // it is 8.
        return FubenProxy.instance.getVO(Dungeon.FJZ).cur.v - 1;
    }
}
