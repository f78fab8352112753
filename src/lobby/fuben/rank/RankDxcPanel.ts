/*
 * Joins the maze board's id and view to the player's progress there.
 */
import { Board } from "../../../config/ids/Board";
import { Dungeon } from "../../../config/ids/Dungeon";
import { FubenProxy } from "../../../model/fuben/FubenProxy";
import { RankDxcUI } from "./RankDxcUI";
import { RankFubenChildPanel } from "./RankFubenChildPanel";
import type { RankFubenPanel } from "./RankFubenPanel";

/** The board of the maze. */
export class RankDxcPanel extends RankFubenChildPanel {
    protected override readonly view = RankDxcUI;

    constructor(parent: RankFubenPanel) {
        super(parent, Board.MAZE);
    }

    protected get level(): number {
        // The current floor isn't cleared yet, so it doesn't count: at floor 1 the level is 0, and
        // the base class then submits a score of 0.
        return FubenProxy.instance.getVO(Dungeon.DXC).curInfo.id - 1;
    }
}
