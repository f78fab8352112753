import { Board } from "../../../config/ids/Board";
import { Dungeon } from "../../../config/ids/Dungeon";
import { FubenProxy } from "../../../model/fuben/FubenProxy";
import { ARankBoardPanel } from "./ARankBoardPanel";
import { RankDxcUI } from "./RankDxcUI";
import type { RankFubenPanel } from "./RankFubenPanel";

/** The board of the maze. */
export class RankDxcPanel extends ARankBoardPanel {
    protected override readonly view = RankDxcUI;

    constructor(parent: RankFubenPanel) {
        super(parent, Board.MAZE);
    }

    protected get level(): number {
        return FubenProxy.instance.getVO(Dungeon.DXC).curInfo.id - 1;
    }
}
